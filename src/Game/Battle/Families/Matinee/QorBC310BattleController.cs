using System.Collections;

namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Tree: Calls, reaches far, and shakes its leaves over units on their last life.</summary>
public class QorBC310BattleController : CastMember
{
    /// <summary>Distances beyond the edge from which on the companion can't be tapped, and falls.</summary>
    const float TapMargin = 2, FallMargin = 3.5f;

    /// <summary>Lives that the weapon that is made for it reaches through.</summary>
    internal const int ManyLives = 2;

    /// <summary>By skill level; the last ones with the twig that is made for it.</summary>
    public string[] farAttackSkillNames = [], weakenAttackSkillNames = [], ownAttackSkillNames = [];

    public string tapVoiceSkillName = "", normalVoiceSkillName = "";

    public QorBC310ReviveSystem reviveSystem = new();

    public override QorReviveController GetReviveController() => reviveSystem.ReviveController;

    public override void GoTapSkill(int index)
    {
        if (Battle?.CheckStageNearOut(Transform.Position, TapMargin) == false)
            Attack.Play(SkillStartTrigger(index, tapVoiceSkillName, isMain: false));
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (Battle?.CheckStageOut(Transform.Position) == false)
            Attack.Play(SkillStartTrigger(index, normalVoiceSkillName, isMain));
    }

    IEnumerator SkillStartTrigger(int index, string voice, bool isMain)
    {
        if (Battle?.CheckStageNearOut(Transform.Position, FallMargin) != false)
        {
            SetOutMode(true);
            yield break;
        }
        yield return Play(voice, isMain: false);
        yield return Play(ByLevel(CheckSpecualWeapon() && ownAttackSkillNames.Length > 0 ? ownAttackSkillNames : farAttackSkillNames, index), isMain);
        if (IsRunning() && Battle!.enemyUnits.Exists(IsWeakened))
            yield return Play(ByLevel(weakenAttackSkillNames, index), isMain);
    }

    IEnumerator Play(string skill, bool isMain)
    {
        if (goSkill(skill, isMain, false).Alive()?.Get<QorSkill2>() is { } played)
            yield return Attack.WaitTime(played.intervalTime);
    }

    bool IsWeakened(QorBattleController2 foe)
    {
        if (foe.Alive()?.IsRunning() != true)
            return false;
        var lives = foe.GetReviveController()?.CurrentRevivalCount;
        return lives == 0 || CheckSpecualWeapon() && foe.IsBattle() && lives is null or <= ManyLives;
    }
}
