namespace Vantoria.Game.Battle.Units.Princess;

/// <summary>The supporter that follows the player's character.</summary>
public partial class QorPetBattleController : QorBattleController2
{
    /// <summary>How far beside its place it stands on the world map, in the pet change and in the pet view.</summary>
    public float WorldMapDiff, EquipDiff, PetViewDiff;

    /// <summary>Chooses its skill.</summary>
    internal int skillLevel = 1;

    /// <param name="petID">Its item.</param>
    /// <param name="atk">What its master's side adds to its own strength.</param>
    public void SetPetParam(int petID, int pLevel, int atk, int hp)
    {
        if (petID < 0 || pLevel < 1)
            return;
        (charaJob, level) = (petID, pLevel);
        var rules = QorGenericFunction.Instance;
        hpMaxPower = hpPower = hp + rules.GetSupporterLvParam(petID, pLevel, false);
        atkPower = atk + rules.GetSupporterLvParam(petID, pLevel, true);
        skillLevel = rules.GetSupporterSkillLevel(petID, pLevel);
    }

    /// <summary>Its master has taken another form.</summary>
    public void ChangeMyMaster(QorPlayerBattleController2 master)
    {
        if (GetParentBattleController() is QorPlayerBattleController2 before && before != master)
            before.SetMyPet(null);
        SetParentBattleController(master);
        master.SetMyPet(this);
    }

    public virtual void NotifyMasterAlive() { }

    public virtual void NotifyMasterDied() { }

    /// <summary>The winners run to the princess; it waits above her.</summary>
    public virtual void RedyForWinningRun() { }

    /// <summary>A stored battle is taken up in which its master lies in its other form.</summary>
    public virtual void NotifyMasterDiedSpecialTrasformResume() { }
}
