namespace Vantoria.Game.Ui.RowPools;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorIconPoolManager
{
    SceneObject? CreateItemIconBase(int id, bool anime, bool newicon, int level, int have, int use, bool point, Transform? parent,
        bool have_use_num_check, int isForce, bool exp, bool targetItem, DropItemType box_type) =>
        CreateItemIconBase(id, anime, newicon, level, have, use, point, parent, have_use_num_check, isForce, exp, targetItem,
            box_type == DropItemType.None ? noBox : [box_type]);
}
