using StatusItemInfo = Vantoria.Game.Data.Running.UserStatusData.StatusItemInfo;

namespace Vantoria.Game.Screens.Equipment.Status;

/// <summary>Something that another player wears, as strong as it is on him.</summary>
public class QorEquipItemStatus : WornThing
{
    internal void UpdateItemInfo(in StatusItemInfo thing) =>
        Show(thing.item_id, new(thing.item_id, thing.item_level, thing.item_num, thing.item_exp, thing.master_flg, thing.item_gage));
}
