namespace Vantoria.Game.Battle.Manager;

// Nobody fights with a job, a level or equipment that there is not.
public partial class QorBattleManager
{
    public bool CheckBattleInitData() => throw new NotImplementedException();

    internal bool checkPlayerCharacter() => throw new NotImplementedException();

    internal bool checkHelperCharacter() => throw new NotImplementedException();

    internal bool checkJob(int job, int lv) => throw new NotImplementedException();

    internal bool checkItemInventory(int itemid) => throw new NotImplementedException();
}
