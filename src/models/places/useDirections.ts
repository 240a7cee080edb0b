import {useEffect, useState} from 'react';
import {getDirections} from '@/api/directions';
import type {Point} from '@/platform/position/types';

/** The streets through these stops. Asked for once for the same stops; nothing while unknown. */
export function useDirections(stops: readonly Point[]): readonly Point[] | undefined {
  const wanted = JSON.stringify(stops);
  const [found, setFound] = useState<{for: string; way: readonly Point[]}>();
  useEffect(() => {
    let counts = true;
    void getDirections(JSON.parse(wanted) as Point[]).then(way => {
      if (counts && way) setFound({for: wanted, way});
    });
    return () => void (counts = false);
  }, [wanted]);
  return found?.for === wanted ? found.way : undefined;
}
