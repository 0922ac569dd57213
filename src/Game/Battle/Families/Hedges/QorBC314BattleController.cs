using System.Collections;

namespace Vantoria.Game.Battle.Families.Hedges;

/// <summary>Haw: Two rails more after each blow, and then over the stile to safety. Behind rails he strikes otherwise.</summary>
public class QorBC314BattleController : QorPlayerBattleController2
{
    /// <summary>By skill level.</summary>
    public string[] barrierAtackSkillNames = new string[5];

    /// <summary>Shields that a hit adds, and the most that can be added.</summary>
    public int ShieldPlusCount = 2, addMaxShieldCount;

    public SafeJump Home = new();

    /// <summary>Until the rails are there. He also hops aside, for which he gets none.</summary>
    [Passing]
    bool strikes;

    ShieldStackComponent? Rails => GetCharacterComponent<ShieldStackComponent>();

    public override void GoTapSkill(int index)
    {
        if (IsRunning())
            Attack.Play(Strike(index, isTap: true));
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (IsRunning())
            Attack.Play(Strike(index, isTap: false));
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        // Also after the blow that wins the wave.
        Attack.Ended += AddRails;
    }

    IEnumerator Strike(int index, bool isTap)
    {
        strikes = true;
        if (Rails?.Left > 0 && ByLevel(barrierAtackSkillNames, index) is { Length: > 0 } fenced)
            goSkill(fenced, true, false);
        else if (isTap)
            base.GoTapSkill(index);
        else
            base.GoNormalSkill(index, true);
        while (GetSkillManager()?.IsSkillInterval() == true)
            yield return null;
        // Foes may strike while he leaps.
        AddRails();
        yield return Home.Leave(this);
        SetDirMode(DirMode.TargetEnemy, true);
    }

    void AddRails()
    {
        if (strikes && IsRunning())
            Rails?.Restore(Math.Min(Rails.Left + ShieldPlusCount, addMaxShieldCount));
        strikes = false;
    }
}
