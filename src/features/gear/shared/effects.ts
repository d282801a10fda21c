/** Over something that has just become more than it was. Its animation is "hecheng". */
export const FUSION = 'spine/ui/wish/mingge_hecheng';
