import type {ComponentType} from 'react';
import {Animations} from './Animations';
import {Bills} from './Bills';
import {Buttons} from './Buttons';
import {Dates} from './Dates';
import {Headers} from './Headers';
import {Inputs} from './Inputs';
import {Lists} from './Lists';
import {Messages} from './Messages';
import {Overlays} from './Overlays';
import {ProductCards} from './ProductCards';
import {Skeletons} from './Skeletons';
import {Texts} from './Texts';
import {Tiles} from './Tiles';
import {VendorCards} from './VendorCards';

/** The sections of the kit page. To add one, create a file in this folder and list it here. */
export const sections: Record<string, ComponentType> = {
  Texts,
  Headers,
  Buttons,
  Inputs,
  Dates,
  Overlays,
  Messages,
  ProductCards,
  VendorCards,
  Tiles,
  Bills,
  Lists,
  Skeletons,
  Animations,
};
