import { type ClassValue, clsx } from 'clsx';
import { twMerge } from 'tailwind-merge';

/** One class text of many values; of two classes that set the same property the later one stays. */
export const cn = (...classes: ClassValue[]) => twMerge(clsx(classes));
