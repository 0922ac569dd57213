using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions who blow soap bubbles. Each bubble has a target.</summary>
internal static class Bubbles
{
    /// <summary>Distance within which a bubble gets a target.</summary>
    const float Far = 12;

    const float Large = 1.1f;

    /// <summary>How often of 100 blows one is answered, by those who also blow four bubbles at once, and by the others.</summary>
    const int OftenFour = 35, Often = 40;

    /// <summary>Skills of the bubbles before the last one, which go to a foe each.</summary>
    static readonly string[] singly = ["Turn", "Next", "Past"];

    /// <param name="chance">In percent.</param>
    public static Words StrikesBack(int chance) =>
        Words.Around(("Stops {0}% of blows, and strikes back.", "{0}%の確率で攻撃を防ぎ、お返しする。"), chance);

    public static readonly Knack FourBubbles = new(Words.Joined([
        Words.Around(("Strikes {0} foes, one after another, then one and all around it, harder.", "敵{0}体を順に攻撃し、最後に1体とそのまわりを、より強く攻撃。"), singly.Length),
        StrikesBack(OftenFour)]))
    {
        Sight = Far, Moves = move => Blows(move, .24f, "Bubble"),
    };

    public static readonly Knack AnswersWithBubbles = new(StrikesBack(Often));

    /// <summary>For owners that blow four bubbles.</summary>
    public static Action<SceneObject> Blower(int job) => body => body.With<QorGunmanGirlsPlayerBodyData>(pipe =>
    {
        string[] Skills(string name) => CompanionSkills.Names(job, name);
        pipe.m_1stTapSkillNames = [.. Skills("Tap")];
        (pipe.m_1stAttackSkillNames, pipe.m_2ndAttackSkillNames, pipe.m_MoveAttackSkillNames) =
            ([.. Skills(singly[0])], [.. Skills(singly[1])], [.. Skills(singly[2])]);
        pipe.m_3rdAttackSkillNames = [.. Skills("Last")];
        (pipe.m_MoveAttackSkillTargetSelector.areaWidth, pipe.m_MoveTimeMoveAttackSkill, pipe.m_HeightMoveAttackSkill) = (Far, .42f, 2.6f);
        // Also below her: a tap may come while she flies over them.
        pipe.m_SearchTargetTriangle.m_SearchAngle = 170;
        // Her first bubble has lifted her.
        pipe.m_HeightFromValuemForITweenSystem = .02f;
        Lives.Answers(pipe.m_CounterSkillSystem, Skills("Answer"), OftenFour);
    });

    /// <summary>For owners that only counter-attack.</summary>
    public static Action<SceneObject> Answerer(int job) => body => body.With<QorGunmanGirlsPlayerBodyData>(pipe =>
        Lives.Answers(pipe.m_CounterSkillSystem, CompanionSkills.Names(job, "Answer"), Often));

    public static IEnumerable<Template> Four(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Next", 1, 1, move => Blows(move, .22f, "Bubble")),
        .. CompanionSkills.Again(unit, "Past", 1, 1, move =>
        {
            Blows(move, .42f, "Bubble");
            move.Skill.Motion(.05f, "jump", WrapMode.Loop);
        }),
        .. CompanionSkills.Again(unit, "Last", 1, 1, move => Blows(move, .4f, "LastBubble")),
        .. Sent.Aimed(unit, "LastBubble", 2.4f, unit.Name.En, Flight.MoveType.Homing100, size: Large, passes: true), .. Answers(unit),
    ];

    public static IEnumerable<Template> Answers(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Answer", 1, 1, move => Blows(move, .3f, "Bubble")),
        .. Sent.Aimed(unit, "Bubble", 1, unit.Name.En, Flight.MoveType.Homing100, Wards.Own(unit, "Popped"), passes: true),
        // An owner that blows the next one isn't interrupted by it.
        CommonSkills.Blow("Popped", "P_SE_Hit_Light_2", .02f, .2f, blow => CompanionSkills.Harm(unit, blow)),
    ];

    static void Blows(CompanionMove move, float seconds, string bubble)
    {
        const float blown = .1f;
        (move.Skill.Get<QorSkill2>()!.intervalTime, move.Skill.Get<QorSkill2>()!.endTime) = (seconds, seconds + .3f);
        move.Skill.Motion(0, "attack3", blend: .05f);
        move.Skill.Sound(blown, "P_SE_Whoosh_1");
        move.Skill.Shows(blown, "Splash", 1.3f, .5f);
        move.Skill.Every<QorSkillTargetSpawnElement2>(.06f, move.Number(level => 1 + level / 3), blown, pipe =>
        {
            (pipe.spawnAssetNames, pipe.rotationRandomAngle) = ([move.Own(bubble)], 25);
            (pipe.setTargetType, pipe.upRangeAngle, pipe.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 90, 90);
        }).From(1.3f, .5f);
    }
}
