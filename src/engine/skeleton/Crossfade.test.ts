import { BoneData, Skeleton, SkeletonData } from '@esotericsoftware/spine-core';
import { expect, it } from 'vitest';
import { Crossfade } from './Crossfade';

it('leads a bone to its new pose the short way round, and leaves it there', () => {
  const data = new SkeletonData();
  data.bones = [new BoneData(0, 'root', null as never)];
  const skeleton = new Skeleton(data);
  const [bone] = skeleton.bones;
  const crossfade = new Crossfade();
  Object.assign(bone, { x: 10, rotation: 350 });
  crossfade.begin(skeleton, 100);
  const poseAfter = (elapsed: number) => {
    crossfade.advance(elapsed);
    Object.assign(bone, { x: 30, rotation: 10 });
    crossfade.apply(skeleton);
    return [bone.x, bone.rotation];
  };
  expect(poseAfter(0)).toEqual([10, -10]);
  expect(poseAfter(50)).toEqual([20, 0]);
  expect(poseAfter(60)).toEqual([30, 10]);
});
