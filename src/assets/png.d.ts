declare module '*.png' {
  import type { Picture } from '@/platform/pictures/contract';

  const picture: Picture;
  export = picture;
}
