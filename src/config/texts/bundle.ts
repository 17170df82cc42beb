/** A tree of texts; the names from its root to a leaf, joined by ".", are the key of that text. */
export type TextBundle = { readonly [name: string]: string | TextBundle };

/** Any part of `English` in another language. What is left out shows in English. */
export type TranslationOf<English extends TextBundle> = {
  readonly [Name in keyof English]?: English[Name] extends TextBundle
    ? TranslationOf<English[Name]>
    : string;
};

/** Bundles by language code and namespace. */
export type TextCatalogue = { readonly [language: string]: { readonly [ns: string]: TextBundle } };
