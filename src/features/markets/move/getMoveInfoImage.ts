/*
 * Picks the picture for one of three stages from the dark or the light set and passes it through
 * `sharpPicture`.
 */
import { sharpPicture } from '@/platform/pictures';
import stage1Dark from '../../../assets/images/straddleDark/straddleStage1Dark.png';
import stage2Dark from '../../../assets/images/straddleDark/straddleStage2Dark.png';
import stage3Dark from '../../../assets/images/straddleDark/straddleStage3Dark.png';
import stage1Light from '../../../assets/images/straddleLight/straddleStage1Light.png';
import stage2Light from '../../../assets/images/straddleLight/straddleStage2Light.png';
import stage3Light from '../../../assets/images/straddleLight/straddleStage3Light.png';

const DARK = { 1: stage1Dark, 2: stage2Dark, 3: stage3Dark };
/**
 * Needs the same keys as DARK, since the type of `stage` is taken from DARK alone: `(false, 2)`
 * gives `stage2Light`.
 */
const LIGHT = { 1: stage1Light, 2: stage2Light, 3: stage3Light };

export const getMoveInfoImage = (isDark: boolean, stage: keyof typeof DARK) =>
  sharpPicture((isDark ? DARK : LIGHT)[stage]);
