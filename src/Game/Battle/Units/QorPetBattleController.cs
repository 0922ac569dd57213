namespace Vantoria.Game.Battle.Units;

/// <summary>The supporter that follows the player's character.</summary>
public partial class QorPetBattleController : QorBattleController2
{
    /// <summary>How far beside its place it stands on the world map, in the pet change and in the pet view.</summary>
    public float WorldMapDiff, EquipDiff, PetViewDiff;

    /// <summary>Its master has taken another form.</summary>
    public void ChangeMyMaster(QorPlayerBattleController2 master) => throw new NotImplementedException();

    public virtual void NotifyMasterAlive() { }

    public virtual void NotifyMasterDied() { }
}
