using System.Collections;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Linnet Aloud: Three verses, each at the next foe, then a refrain. In her own song one verse has them all.</summary>
public partial class Qor615PlayerBattleController : MasterPlayerBattleController
{
    internal const int Verses = 3;
    const int OwnVerses = 1;

    /// <summary>Distance beyond the edges of the stage in which a call is still heard.</summary>
    const float TapMargin = 2;

    /// <summary>
    /// By skill level: the first strike, and the following ones. Each for a tap and for later turns, for the player and for party members.
    /// </summary>
    public string[] tapFirstStrikeSkillNames = [], attackFirstStrikeSkillNames = [];
    public string[] npcTapFirstStrikeSkillNames = [], npcAttackFirstStrikeSkillNames = [];
    public string[] tapStrikeSkillNames = [], attackStrikeSkillNames = [];
    public string[] npcTapStrikeSkillNames = [], npcAttackStrikeSkillNames = [];

    /// <summary>Seconds after a verse, and before the refrain.</summary>
    public float strikeSkillWaitTime, safeJumpSkillWaitTime;

    public string[] safeJumpSkillName = [];

    /// <summary>The same with her own song.</summary>
    public string[] shinTapStrikeSkillNames = [], shinAttackStrikeSkillNames = [];
    public float shinSafeJumpSkillWaitTime;
    public string[] shinSafeJumpSkillName = [];

    /// <summary>All units in her range.</summary>
    TargetRow audience = null!;

    protected override bool FacesGiants => true;

    protected override bool FearsNoRevenge => !isNpc;

    public override void GoTapSkill(int index)
    {
        if (Battle?.CheckStageNearOut(Transform.Position, TapMargin) == false)
            Begin(index, isTap: true);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (Battle?.CheckStageOut(Transform.Position) == false)
            Begin(index, isTap: false);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        audience = new(this);
        Attack.Ended += FinishSkill;
    }

    void Begin(int index, bool isTap)
    {
        Attack.End();
        // Tapped in flight she would fly on while she sings, and nobody would hear the refrain.
        if (isTap)
            Halt();
        waitForSkillFinish = true;
        Attack.Play(Skill615Trigger(index, isTap));
    }

    void FinishSkill()
    {
        waitForSkillFinish = false;
        audience.Clear();
    }

    IEnumerator Skill615Trigger(int index, bool isTap)
    {
        if (Battle?.battleMode == QorBattleManager.BattleMode.Preview)
            SetDirMode(DirMode.Free, true);
        var hasOwnSong = IsEquippedSpecialWeapon();
        for (var verse = 0; verse < (hasOwnSong ? OwnVerses : Verses) && audience.At(verse) is { } listener; verse++)
        {
            SetEnemyTargetData(listener.GetID());
            FixedTargetLeftRightTransform(targetPos);
            yield return SkillIgnition(ByLevel(VerseOf(hasOwnSong, isTap, verse == 0), index));
            yield return WaitTime(strikeSkillWaitTime);
        }
        yield return WaitTime(hasOwnSong ? shinSafeJumpSkillWaitTime : safeJumpSkillWaitTime);
        yield return SkillIgnition(ByLevel(hasOwnSong ? shinSafeJumpSkillName : safeJumpSkillName, index));
    }

    string[] VerseOf(bool hasOwnSong, bool isTap, bool isFirst) => (hasOwnSong, isFirst, isNpc) switch
    {
        (true, _, _) => isTap ? shinTapStrikeSkillNames : shinAttackStrikeSkillNames,
        (_, true, false) => isTap ? tapFirstStrikeSkillNames : attackFirstStrikeSkillNames,
        (_, true, true) => isTap ? npcTapFirstStrikeSkillNames : npcAttackFirstStrikeSkillNames,
        (_, false, false) => isTap ? tapStrikeSkillNames : attackStrikeSkillNames,
        (_, false, true) => isTap ? npcTapStrikeSkillNames : npcAttackStrikeSkillNames,
    };
}
