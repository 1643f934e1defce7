import { registerClasses } from './core/registry';

/** What the player's way into the city needs, and what he sees there. All else comes once that stands. */
registerClasses(
  import.meta.glob(
    [
      './session/*.ts',
      './module/places/{MainCityScene,SceneLayer}.ts',
      './module/mainUI/{TiangongPanel,menu/*,Yunying/*,task/TaskDoor}.ts',
      './module/comp/{item/ItemNum,role/RoleHead}.ts',
      './module/{bag/Bag,hero/Talk,mainUI/task/Task,social/role/RoleSystem,yunying/huodong/YunyingGroup}Dispatch.ts',
      '!**/*.test.ts',
    ],
    { eager: true },
  ),
);
