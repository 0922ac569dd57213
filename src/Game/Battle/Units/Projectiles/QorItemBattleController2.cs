namespace Vantoria.Game.Battle.Units.Projectiles;

/// <summary>An item on the stage that helps the first of the party to touch it. Supporters ignore it.</summary>
public partial class QorItemBattleController2 : QorBattleController2
{
    public StageItem itemType;

    /// <summary>Skill that runs on the unit that collects it.</summary>
    public string playerHitSkillName = "";

    /// <summary>
    /// Has left it for the others: a member, or whatever was broken or felled. In a battle that was taken up again the thing itself stands for the latter.
    /// </summary>
    internal QorBattleController2? giver;

    internal int itemIndex;

    /// <summary>The item has been collected.</summary>
    internal bool isHit;

    /// <summary>Path of the asset, from which a restored battle creates it again.</summary>
    internal string itemAssetPath = "";

    protected override void CreationStep()
    {
        base.CreationStep();
        isSpeedLimit = false;
    }

    protected override void TriggerStep(Collider other) => HitBullet(UnitOf(other.BodyId));

    /// <summary>Checked on each frame of the contact: a unit may return to the battle during it.</summary>
    protected override void TriggerTouchingStep(Collider other) => HitBullet(UnitOf(other.BodyId));

    public override void HitBullet(QorBattleController2? pbc)
    {
        if (isHit || pbc == null || CheckSaporterTrigger(pbc) || !pbc.GetTopBattleController().IsRunning() || TakerFor(pbc) is not { } taker || taker == giver)
            return;
        GiveTo(taker);
    }

    public override void HitManual(QorBattleController2? pbc) => HitBullet(pbc);

    public override void DestroyWithScaleAnimation(float animeTime)
    {
        Object.Get<Collider>()?.Enabled = false;
        base.DestroyWithScaleAnimation(animeTime);
    }

    public bool IsHit() => isHit;

    /// <summary>The heart of a fallen unit.</summary>
    public bool IsDeadDropItem() => itemType == StageItem.DeadHeartItem;

    /// <summary>True when the item can be collected.</summary>
    public bool IsCollision() => Object.Get<Collider>() is not { } collider || collider.Enabled;

    public void SetItemAssetPath(string apath) => itemAssetPath = apath;

    public string GetItemAssetPath() => itemAssetPath;

    public bool CheckSaporterTrigger(QorBattleController2 bc) => bc.GetTopBattleController().myUnitType == UnitType.Supporter;

    /// <summary>
    /// The unit that gets the item: the owner of a bullet, the master of a pet. Null when that unit is not in the battle, and for foes: the skills of
    /// some sweep the field as those of companions do.
    /// </summary>
    static QorBattleController2? TakerFor(QorBattleController2 touching)
    {
        var taker = UnitOf(touching.GetTopOwnerID());
        if (taker is QorPetBattleController pet)
            taker = pet.masterBattleController.Alive();
        return taker.Alive() is { } found && found.myUnitType != UnitType.Enemy && found.IsRunning() && found.IsBattle() ? found : null;
    }

    internal void GiveTo(QorBattleController2 taker)
    {
        isHit = true;
        foreach (var renderer in myRenderers)
            renderer.Alive()?.Enabled = false;
        Object.Get<Collider>()?.Enabled = false;
        GoDeadSkill();
        if (playerHitSkillName != "")
            taker.GetSkillManager()?.ExecParallelAssetPoolSkill(playerHitSkillName);
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        if (hintText > 0)
            battle.Hints.TellOfThing(hintText);
        // The skill of a heart does all of its work.
        if (itemType != StageItem.DeadHeartItem)
            battle.NotifyStageItem(itemType, itemIndex, Transform.Position);
    }
}
