import type {Example} from '@/routing/params';

const picture = (number: number) => ({
  file_name: {image_fit: '/img/', image_path: `/poster/intro-${number}.webp`},
});

export const examples: readonly Example[] = [
  {open: 'app_intro', with: {images: [picture(1), picture(2)]}, tenants: [2]},
];
