/*
 * Works out which native modules, views and Expo members an Android build offers by searching the
 * sources and specs of the installed packages. `readNativeTable` asks the autolinking tool which
 * packages are linked, then hands one table to helpers that fill it in place. In each package the
 * specs are read before the annotated classes, because the second pass skips a module that already
 * has an entry. Expo's Kotlin definitions go into a part of their own. The codegen parser is
 * loaded as soon as this module is imported.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { projectDir } from '../scripts/setup/projectDir.mjs';
import type { Any } from './any';

export interface Method {
  /** A kind of value, `promise` or `event`. */
  returns: string;
  /** Kinds of values; those that may be absent end in a question mark. */
  takes?: string[];
}

/** What the native half of the Android app offers to the script. */
export interface NativeTable {
  /**
   * Module name, then method name. Event emitters share the inner map with the methods and are
   * told apart by `returns: 'event'`.
   */
  modules: Record<string, Record<string, Method>>;
  /** The kinds of their props. */
  views: Record<string, Record<string, string>>;
  /** Members of Expo's modules: `AsyncFunction`, `Function`, `Class` and others. */
  expo: Record<string, Record<string, string>>;
}

const packages = join(projectDir, 'node_modules');
/**
 * Tested against the bare file name, not the path. `NativeFoo.ts` matches by its start,
 * `FooNativeComponent.js` by its ending and `FooNativeComponent.android.ts` by the part in the
 * middle.
 */
const SPEC_FILE = /(^Native|NativeComponent\.)[^/]*\.(js|ts|tsx)$|NativeComponent\.(js|ts|tsx)$/;

/**
 * Read from the installed packages: the specs of their modules and views, the annotated methods of
 * older modules, and the definitions of Expo's. What is missing here is missing on the phone.
 */
export function readNativeTable(): NativeTable {
  const table: NativeTable = { modules: {}, views: {}, expo: {} };
  const core = join(packages, 'react-native');
  const linked: { root: string }[] = Object.values(autolinking('react-native-config').dependencies);
  readPackage(
    table,
    [join(core, 'src/private'), join(core, 'Libraries')],
    [join(core, 'ReactAndroid/src/main'), join(core, 'ReactCommon')],
  );
  for (const { root } of linked) {
    // Both spellings of the last folder are tried, and one that does not exist adds no files.
    const native = ['android', 'cpp', 'common', 'Common'].map((folder) => join(root, folder));
    readPackage(table, specFolders(root), native);
  }
  for (const { projects } of autolinking('resolve').modules) {
    for (const { sourceDir } of projects) readExpoModules(table, sourceDir);
  }
  readExpoModules(table, join(packages, 'expo-modules-core/android'));
  return table;
}

function autolinking(command: string): Any {
  const tool = join(packages, 'expo-modules-autolinking/bin/expo-modules-autolinking.js');
  // Blocks until the tool ends, and throws if it exits with an error. The buffer takes 100 million
  // bytes, since an answer that outgrew it would end the call with an error too.
  const answer = execFileSync(
    process.execPath,
    [tool, command, '--platform', 'android', '--json'],
    { cwd: projectDir, encoding: 'utf8', maxBuffer: 1e8 },
  );
  return JSON.parse(answer);
}

function specFolders(root: string): string[] {
  // A package without a `codegenConfig` gives no folder, so only its annotated methods can be
  // found.
  const config = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')).codegenConfig;
  return config?.jsSrcsDir ? [join(root, config.jsSrcsDir)] : [];
}

function readPackage(table: NativeTable, specs: string[], native: string[]) {
  const files = native
    .flatMap((folder) => filesIn(folder, /\.(kt|java|h|hpp|cpp)$/))
    .filter((file) => !/\/(test|androidTest|tests|build)\//.test(file));
  // One long text, because a spec and the class that implements it lie in different files and
  // `readSpec` only asks whether a name occurs at all.
  const nativeText = files.map((file) => readFileSync(file, 'utf8')).join('\n');
  // `NativeFoo.ios.ts` and `NativeFooIOS.ts` drop out here, as do tests and type declarations.
  const specFiles = specs
    .flatMap((folder) => filesIn(folder, SPEC_FILE))
    .filter((file) => !/(\.ios|IOS)\.|__tests__|\.d\.ts$/.test(file));
  for (const file of specFiles) readSpec(table, file, nativeText);
  readAnnotatedMethods(table, files);
}

/**
 * The path is only known at run time and the parser is a CommonJS module, hence `createRequire`.
 * If the package is not installed, importing this module already fails.
 */
const { combineSchemas } = createRequire(import.meta.url)(
  join(packages, '@react-native/codegen/lib/cli/combine/combine-js-to-schema.js'),
);

function readSpec(table: NativeTable, file: string, nativeText: string) {
  let schema: { modules: Record<string, Any> };
  try {
    schema = combineSchemas([file]);
  } catch {
    // Some packages keep a file of that name that holds no spec.
    return;
  }
  for (const [fileName, entry] of Object.entries(schema.modules)) {
    if (entry.type === 'Component') {
      for (const [name, view] of Object.entries<Any>(entry.components)) {
        // A view that its spec rules out for Android must stay out of the table.
        if (view.excludedPlatforms?.includes('android')) continue;
        const props = view.props.map((prop: Any) => [prop.name, kindOf(prop.typeAnnotation)]);
        table.views[name] = Object.fromEntries(props);
      }
      continue;
    }
    // A spec alone proves nothing about Android, so the native sources must mention it. For the
    // key `NativeFoo` and the module name `Foo`, one of `NativeFooSpec`, `NativeFooCxxSpec` or
    // `"Foo"` with its quotes has to occur.
    const names = [`${fileName}Spec`, `${fileName}CxxSpec`, `"${entry.moduleName}"`];
    if (!names.some((name) => nativeText.includes(name))) continue;
    // Keeps what an earlier spec of the same module has added; where both name a method, the later
    // one wins.
    table.modules[entry.moduleName] ??= {};
    const methods = table.modules[entry.moduleName] as Record<string, Method>;
    for (const { name, typeAnnotation } of entry.spec.methods) {
      methods[name] = signatureOf(typeAnnotation);
    }
    for (const { name } of entry.spec.eventEmitters ?? []) methods[name] = { returns: 'event' };
  }
}

function signatureOf(annotation: Any): Method {
  const isNullable = annotation.type === 'NullableTypeAnnotation';
  // An optional method arrives wrapped as nullable, and its parameters and result lie one level
  // deeper.
  const method = isNullable ? annotation.typeAnnotation : annotation;
  return {
    returns: kindOf(method.returnTypeAnnotation),
    takes: method.params.map(
      ({ optional, typeAnnotation }: Any) => kindOf(typeAnnotation) + (optional ? '?' : ''),
    ),
  };
}

/**
 * Shortens codegen's type names: `Int32TypeAnnotation` becomes `int32` and then `number`, and a
 * nullable string becomes `string?` through the recursion. A name that no rule covers stays in
 * lower case, which is how `PromiseTypeAnnotation` turns into `promise`.
 */
function kindOf(annotation: Any): string {
  if (!annotation) return 'void';
  if (annotation.type === 'NullableTypeAnnotation') return `${kindOf(annotation.typeAnnotation)}?`;
  const nameOf = (type: string) => type.replace('TypeAnnotation', '').toLowerCase();
  const name = nameOf(annotation.type);
  if (/^(double|float|int32|number|numberliteral)$/.test(name)) return 'number';
  if (/^(string|stringliteral|stringliteralunion)$/.test(name)) return 'string';
  if (/^(object|genericobject|typealias)$/.test(name)) return 'object';
  // Unions and enums go by the kind of their members, or `any` where none is given.
  if (name === 'union' || name === 'enumdeclaration') return nameOf(annotation.memberType ?? 'any');
  return name;
}

/**
 * Keyed by the last part of a Java or Kotlin type name. A type that is not listed keeps its own
 * name, and `readAnnotatedMethods` relies on that to recognise `Promise`.
 */
const NATIVE_KINDS: Partial<Record<string, string>> = {
  String: 'string',
  ReadableMap: 'object',
  ReadableArray: 'array',
  Callback: 'function',
  int: 'number',
  float: 'number',
  double: 'number',
  Int: 'number',
  Float: 'number',
  Double: 'number',
  Integer: 'number?',
  boolean: 'boolean',
  Boolean: 'boolean',
};

/** Modules without a spec: a class with a name and annotated methods. */
function readAnnotatedMethods(table: NativeTable, files: string[]) {
  for (const file of files.filter((name) => /\.(kt|java)$/.test(name))) {
    const text = readFileSync(file, 'utf8');
    // The cheap test for the annotation comes first, since looking up a name may read all the
    // files again.
    const name = text.includes('@ReactMethod') ? moduleNameIn(text, files) : undefined;
    // An entry from a spec, or from an earlier file, is left as it is.
    if (!name || table.modules[name]) continue;
    const methods: Record<string, Method> = {};
    table.modules[name] = methods;
    // Captures the options of the annotation and the method's head, up to the brace that opens the
    // body or the equals sign of a Kotlin expression.
    const heads = text.matchAll(/@ReactMethod(\([^)]*\))?([\s\S]*?)(?:\{|\)\s*=)/g);
    for (const [, options = '', head = ''] of heads) {
      // From `fun open(url: String, promise: Promise)` this takes `open` and `url: String,
      // promise: Promise`. A `throws` clause after the parameters is dropped.
      const [, method, inner = ''] =
        head.match(/(\w+)\s*\(([\s\S]*?)\)?\s*(?::[^)]*)?(?:throws[^)]*)?$/) ?? [];
      if (!method) continue;
      const takes = parametersIn(inner);
      // Compared by its start, because a Java parameter comes back as `Promise?`. It decides the
      // result and is then taken out of `takes`, as the script does not pass it.
      const isPromise = takes.some((kind) => kind.startsWith('Promise'));
      const isSync = /isBlockingSynchronousMethod\s*=\s*true/.test(options);
      methods[method] = {
        returns: isSync ? 'any' : isPromise ? 'promise' : 'void',
        takes: takes.filter((kind) => !kind.startsWith('Promise')),
      };
    }
  }
}

/** `final String name, @Nullable ReadableMap options` or `name: String, options: ReadableMap?` */
function parametersIn(text: string): string[] {
  const parts = text.split(',').map((part) => part.trim());
  // An empty parameter list splits into one empty part, which the filter removes.
  return parts.filter(Boolean).map((part) => {
    const [, kotlinType, mark] = part.match(/:\s*([\w.]+)(\?)?/) ?? [];
    const javaType = part
      .replace(/@\w+(\([^)]*\))?|\bfinal\b/g, '')
      .trim()
      .split(/\s+/)[0];
    const type = kotlinType ?? javaType ?? '';
    const kind = NATIVE_KINDS[type.split('.').pop() ?? ''] ?? type;
    // Java takes null for whatever is an object.
    const takesNull = kotlinType ? mark : /^[A-Z]/.test(type);
    // `Integer` is already listed as `number?` and must not get a second mark.
    return kind + (takesNull && !kind.endsWith('?') ? '?' : '');
  });
}

/**
 * Takes what `getName()` returns. A literal is used directly; a constant such as `Foo.NAME` is cut
 * to `NAME` and looked up as `NAME = "..."`. Without a result the caller skips the class.
 */
function moduleNameIn(text: string, files: string[]): string | undefined {
  const body = text.match(/getName\(\)[^{=]*(?:\{\s*return|=)\s*([^;\n}]+)/)?.[1]?.trim();
  if (!body) return undefined;
  if (body.startsWith('"')) return body.slice(1, body.indexOf('"', 1));
  const constant = body.split('.').pop()?.trim();
  const definition = new RegExp(`\\b${constant}\\b[^=\\n]*=\\s*"([^"]+)"`);
  // The class's own text comes first, because other files may define a constant of the same name.
  for (const source of [text, ...files.map((file) => readFileSync(file, 'utf8'))]) {
    const value = source.match(definition)?.[1];
    if (value) return value;
  }
  return undefined;
}

const EXPO_MEMBER =
  /\b(AsyncFunction|Function|Constant|Property|Class|View|Events)(?:<[^(]*>)?\(\s*"?([\w]+)"?/g;

function readExpoModules(table: NativeTable, folder: string) {
  for (const file of filesIn(folder, /\.kt$/)) {
    if (/\/(test|androidTest)\//.test(file)) continue;
    const text = readFileSync(file, 'utf8');
    const [, called] = text.match(/ModuleDefinition[\s\S]*?\bName\(([^)]+)\)/) ?? [];
    // Either the name itself or a constant of the file.
    const name = called && (text.match(`val ${called} = "([^"]+)"`)?.[1] ?? called.split('"')[1]);
    if (!name) continue;
    const members = [...text.matchAll(EXPO_MEMBER)].map(([, kind, member]) => [member, kind]);
    // `EXPO_MEMBER` catches just the first name inside `Events(...)`, so the others are found as
    // quoted words like `"onChange"`.
    const events = [...text.matchAll(/"(on[A-Z]\w+)"/g)].map(([, event]) => [event, 'Events']);
    // Adds to what other files have given under the same name. Events come last and replace a
    // member of that name.
    table.expo[name] = { ...table.expo[name], ...Object.fromEntries([...members, ...events]) };
  }
}

/**
 * Walks the folder and everything below it. The pattern sees only the name of a file, and a
 * missing folder counts as empty.
 */
function filesIn(folder: string, pattern: RegExp): string[] {
  if (!existsSync(folder)) return [];
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return filesIn(path, pattern);
    return pattern.test(entry.name) ? [path] : [];
  });
}
