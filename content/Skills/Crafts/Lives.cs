using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions who do not stay down, and what is seen when they get up.</summary>
internal static class Lives
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Seconds from the blow that fells them until they can be harmed again; for the last half of one they get up.</summary>
    const float Down = .8f;

    public static readonly Knack ChangesMask = new(("When she falls she changes the mask, and was never down.", "倒れても面を替えれば、倒れてなどいない。"));

    public static readonly Knack MendsHimself = new(("Falls apart and hammers himself together again.", "ばらばらになっても自分を打ち直す。"));

    public static void GetsUp(ReviveSystem lives, UnitDef who, QorReviveController.SpriteRevivalTypes icon)
    {
        var revival = lives.reviveController;
        (revival.m_RevivalSkillName, revival.m_InvincibleTimeSeconds, revival.m_SpriteRevivalType) = (Wards.Own(who, "Rises"), Down, icon);
    }

    /// <summary>Once more from every second level on.</summary>
    public static void Hammers(SuperRobotReviveSystem lives, UnitDef who)
    {
        GetsUp(lives, who, QorReviveController.SpriteRevivalTypes.SuperRobot);
        (lives.reviveCountAsSkillLevel, lives.specialReviveCountAsSkillLevel) = ([1, 1, 2, 2, 3], [2, 2, 3, 3, 4]);
        lives.exReviveSkillInfo = [new() { skillName = Wards.Own(who, "Sparks"), execRate = 60 }, new() { skillName = Wards.Own(who, "Hardened"), execRate = 40 }];
        lives.specialExReviveSkill = Wards.Own(who, "Rings");
    }

    /// <summary>One face falls off, and there is another below.</summary>
    public static IEnumerable<Template> Masks(UnitDef unit) =>
    [
        Wards.Shown(unit, "Rises", "P_SE_Page", 1, skill =>
        {
            skill.Motion(.1f, "attack3");
            skill.Face(.1f, QorAvatar.LooksType.Joy, 1);
            skill.Sound(.5f, "P_SE_Star_2");
        }),
        SkillKit.Effect("RisesShown", 0, o =>
        {
            var dye = BattleEffects.Dye.Of(unit.Attribute);
            var score = new SkillScore(o, dye);
            score.Piece("Old", unit.Name.En, .5f, [new(0, .35f, 1.35f, .8f), new(.1f, .6f, 1.6f, 1, 30), new(.3f, 1.5f, .9f, .9f, 160), new(.42f, 1.9f, .2f, .7f, 230), new(.5f, 2, .1f, 0, 250)]);
            score.Ribbon(score.Piece("New", unit.Name.En, .9f, [new(0, -.2f, 3.6f, 0), new(.12f, 0, 3.5f, 1.3f, -30), new(.26f, 0, 3.4f, 1, 0), new(.48f, .3f, 1.45f, .75f, 360),
                new(.56f, .3f, 1.45f, .95f, 360, .9f), new(.74f, .3f, 1.45f, .7f, 360), new(.8f, .3f, 1.45f, 0, 360)]), .26f, .5f, .25f);
            score.Play(.9f);
            BattleEffects.Add(o.Child("Where").At(0, 1.45f, .3f), "Scraps", BattleEffects.Wool, 14, .6f, .4f, p =>
            {
                BattleEffects.Scatter(p, .8f, SkillThings.ScrapsOf(unit.Name.En));
                p.StartDelay = .5f;
            });
        }),
    ];

    /// <summary>What has come off him lies about until the hammer has been over it three times. Then the forge is hot enough for something else, too.</summary>
    public static IEnumerable<Template> Mends(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Apart", 1.7f, 1.25f),
        Wards.Shown(unit, "Rises", "P_SE_Bounce_Brass_1", 1, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Attack, .9f);
            foreach (var time in (ReadOnlySpan<float>)[.2f, .4f, .6f])
            {
                skill.Sound(time, "P_SE_Bounce_Brass_2");
                skill.Quake(time, .12f);
            }
        }),
        SkillKit.Effect("RisesShown", 0, o =>
        {
            var dye = BattleEffects.Dye.Of(unit.Attribute);
            var score = new SkillScore(o, dye);
            score.Piece("Hammer", unit.Name.En, .8f, [new(0, -.9f, 2.4f, 0, -60), new(.1f, -.9f, 2.7f, 1.1f, -70), new(.2f, -.2f, 1.5f, 1, 40, .85f), new(.3f, -.8f, 2.6f, 1, -60),
                new(.4f, -.2f, 1.4f, 1, 45, .85f), new(.5f, -.8f, 2.7f, 1, -70), new(.6f, -.1f, 1.4f, 1.1f, 50, .8f), new(.74f, -.7f, 2.5f, 1, -20), new(.82f, -.7f, 2.7f, 0)]);
            score.Play(.9f);
            // He lies about, and comes together.
            foreach (var (i, (z, y)) in new[] { (-1.3f, .3f), (1.4f, .25f), (-.7f, 1.9f), (.9f, 1.7f) }.Index())
                score.Piece("Part" + i, "Flint part", .26f, [new(0, z * .3f, Middle), new(.12f, z, y, 1.1f, 140 * (i + 1)), new(.2f + .1f * i, z, y - .1f, 1, 150 * (i + 1)),
                    new(.4f + .08f * i, 0, Middle, .8f), new(.44f + .08f * i, 0, Middle, 0)]);
            for (var i = 0; i < 3; i++)
            {
                var delay = .2f * (i + 1);
                BattleEffects.Add(o.Child("Blow" + i).At(0, 1.2f, .2f), "Sparks", Blows.Star, 10, .4f, .5f, p =>
                {
                    BattleEffects.Scatter(p, 1, new(1, .8f, .3f));
                    p.StartDelay = delay;
                });
            }
        }),
        SkillKit.Skill("Sparks", .8f, skill =>
        {
            skill.Shows(.1f, "Ring", Middle, 0);
            skill.Sound(.1f, "P_SE_Skill_" + (int)unit.Attribute);
            skill.Strikes(.15f, 5, 1, CommonSkills.Struck).From(Middle);
        }, skill => (skill.hitEnemy, skill.hitGimmick) = (true, true)),
        SkillKit.Skill("Hardened", .8f, skill =>
        {
            skill.At<QorSkillLimitRepeatBuffElement>(.1f, steel =>
            {
                (steel.buffType, steel.buffPower, steel.noCritical) = (BuffType.BehemothShield, 1, true);
                steel.defaultlimitbufftype = [new() { bufftype = BuffType.BehemothShield, maxrepeat = 1 }];
            });
            skill.Shows(.1f, "Rise", Middle);
            skill.Sound(.1f, "P_SE_Buff");
        }),
        SkillKit.Skill("Rings", 1, skill =>
        {
            skill.Shows(.1f, "Toll", Middle);
            skill.Sound(.1f, "P_SE_Hit_Heavy_3");
            skill.Quake(.1f, .4f);
            skill.Strikes(.15f, 8, 2, CommonSkills.StruckHard).From(Middle);
        }, skill => (skill.hitEnemy, skill.hitGimmick) = (true, true)),
    ];
}
