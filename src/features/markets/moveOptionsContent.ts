import type { TFunction } from 'i18next';

interface Stage {
  title: string;
  /** Each belongs to the description at the same place. */
  subTitle: string[];
  description: string[];
}

/** What the sheet about straddles tells, page by page. `t` reads the texts of the markets. */
export const getMoveOptionsContent = (t: TFunction): Readonly<Record<1 | 2 | 3, Stage>> => ({
  1: {
    title: t('straddle.info.stage1.title'),
    subTitle: [],
    description: [t('straddle.info.stage1.info1'), t('straddle.info.stage1.info2')],
  },
  2: {
    title: t('straddle.info.stage2.title'),
    subTitle: [
      t('straddle.info.stage2.subTitle1'),
      t('straddle.info.stage2.subTitle2'),
      t('straddle.info.stage2.subTitle3'),
    ],
    description: [
      t('straddle.info.stage2.info1'),
      t('straddle.info.stage2.info2'),
      t('straddle.info.stage2.info3'),
    ],
  },
  3: {
    title: t('straddle.info.stage3.title'),
    subTitle: [],
    description: [t('straddle.info.stage3.info1'), t('straddle.info.stage3.info2')],
  },
});
