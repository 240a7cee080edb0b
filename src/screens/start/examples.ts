/*
 * Lists sample openings of the start screens with their tenants; introImage(1) points to
 * '/poster/intro-1.webp'.
 */
import type {Example} from '@/routing/params';

const introImage = (number: number) => ({
  file_name: {image_fit: '/img/', image_path: `/poster/intro-${number}.webp`},
});

export const examples: readonly Example[] = [
  {open: 'app_intro', with: {images: [introImage(1), introImage(2)]}, tenants: [2]},
  {preview: 'ManualShortCode', tenants: [1]},
];
