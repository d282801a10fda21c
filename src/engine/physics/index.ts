export * from './Collider';
export * from './PhysicsWorld';
export * from './RigidBody';
