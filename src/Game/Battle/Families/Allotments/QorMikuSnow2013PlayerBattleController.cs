namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>Cobbet: Pops; the last grain comes back, and that is the end of it.</summary>
public class QorMikuSnow2013PlayerBattleController : QorHatsunePlayerBattleController
{
    /// <summary>Skills by skill level that are played when a grain has returned to the companion.</summary>
    public string[] BulletBackToOwnerSkillNames = [];

    public override void NotifyBulletBackToOwner(QorBattleController2? bulletBattleController)
    {
        base.NotifyBulletBackToOwner(bulletBattleController);
        goSkill(ByLevel(BulletBackToOwnerSkillNames, skillLevel - 1), false, false);
    }
}
