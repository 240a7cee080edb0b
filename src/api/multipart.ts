import type {Numeric} from '@/domain/flag';

type FilePart = {file: Blob; filename?: string};

type PartValue = Numeric | FilePart | null | undefined;

/** A list is sent as repeated parts. */
export type Part = readonly [name: string, value: PartValue | readonly PartValue[]];

/** Builds a multipart body. Parts without a value are left out. */
export function toFormData(parts: readonly Part[]): FormData {
  const form = new FormData();
  for (const [name, values] of parts) {
    for (const value of [values].flat()) {
      if (value === undefined || value === null) continue;
      // Without a file name, a server reads the part as text.
      if (typeof value === 'object') form.append(name, value.file, value.filename || 'unknown');
      else form.append(name, String(value));
    }
  }
  return form;
}
