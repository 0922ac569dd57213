/*
 * Builds the templates of the gull: her arrival, two ways of dropping shells, her joy and her
 * leaving. Drops makes the attack itself, and its callback starts the skill Shell once for each
 * shell through an area target element set up by Aims. Shell then shows the effect ShellFalls and
 * strikes when it lands. Both take their times from Falls, so picture and blow stay together.
 * Comes builds the two arrivals, which differ only in what she says.
 */
namespace Vantoria.Content.Skills;

/// <summary>The skill of the Step Gull, a neighbour who helps the party.</summary>
internal static class GullSkills
{
    /// <summary>
    /// The skills lie in the players' bundle, so Shell and ShellFalls are addressed with this name
    /// in front and not with that of the gimmicks.
    /// </summary>
    const string Bundle = CommonSkills.Players;

    /// <summary>
    /// Numbers of the texts in her balloon, not the texts themselves: GullComes says Claim,
    /// GullLurks says Finders and GullGetsAway says Weepers.
    /// </summary>
    const int Claim = 600001002, Finders = 600001003, Weepers = 600001004;

    /// <summary>Seconds until a shell has fallen.</summary>
    const float Falls = .34f;

    public static IEnumerable<Template> All =>
    [
        // She decides the owner of the place.
        Comes("GullComes", Claim), Comes("GullLurks", Finders),
        SkillKit.Skill("GullFlees", 3, skill => skill.Motion(0, "step", WrapMode.Loop), skill => skill.stopAnimationAtTheEnd = true),
        Drops("GullDrops",
            skill =>
                skill.Every<QorSkillAreaTargetElement2>(.16f, 3, .5f, drops => Aims(drops, QorSkillAreaTargetElement2.TargetSelectMode.Random2))),
        // A thief wants what the foremost foe carries: each shell looks for the nearest one anew.
        Drops("GullSnatches", skill =>
        {
            for (var shell = 0; shell < 3; shell++)
                skill.At<QorSkillAreaTargetElement2>(.16f + .5f * shell, drops => Aims(drops, QorSkillAreaTargetElement2.TargetSelectMode.NearToFar));
        }),
        SkillKit.Skill("Shell", Falls + .6f, skill =>
        {
            skill.Shows(0, Bundle + ":ShellFalls");
            // The strike waits until the shell is down. The skill lasts .6 beyond that, .94 in
            // all, and so outlives the effect, which ends at Falls + .5 = .84.
            skill.Strikes(Falls, 1, 1, CommonSkills.Struck);
            skill.Sound(Falls, "P_SE_Bounce_Wood_1");
        }, skill => skill.hitEnemy = true),
        SkillKit.Skill("GullGlad", 2.4f, skill =>
        {
            skill.Motion(0, "hop");
            skill.Motion(.8f, "hop");
            skill.Motion(1.6f, "hop");
        }),
        // The loot hangs below her feet from now on.
        SkillKit.Skill("GullGetsAway", 2.2f, skill =>
        {
            // The model is put on the object of the puff that Shows returns, so both share one
            // place below her.
            SkillScore.Model(skill.Shows(0, "Puff", -.75f).Object, "Loot", .62f);
            skill.Sound(0, "P_SE_Coin_1");
            skill.Motion(0, "hop");
            skill.At<QorSkillBattleChatElement>(.1f, says => says.m_BattleChatGUIData =
                new(QorDialogBoxTypes.Balloon, QorBalloonEmotionTypes.Happy, [Weepers], 1.1f, new(0, 2.4f, 0), null)
                {
                    m_TextSize = new(24, 24),
                    m_MaxReduceScaleSize = .3f,
                });
            skill.Motion(.6f, "hop");
            // A looping clip has no end of its own; stopAnimationAtTheEnd below stops it with the
            // skill, as in GullFlees.
            skill.Motion(1.1f, "step", WrapMode.Loop);
            skill.Sound(1.1f, "P_SE_Whoosh_3");
            skill.At<QorSkillMovingElement2>(1.1f, off => (off.movingPosition, off.isWorld, off.hokanTime) = (new(0, 9, 12), true, 1.6f));
        }, skill => (skill.linkMode, skill.stopAnimationAtTheEnd) = (LinkMode.RootTrace, true)),
        SkillKit.Effect("ShellFalls", 1, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(World.Attribute.Water));
            // All keys but the first hang on Falls: the shell drops from 6 to .9 at .34, bounces
            // up to 1.9 at .5, is down at .2 by .74 and vanishes at .84. The last key and the time
            // given to Play are both Falls + .5 and have to agree.
            var shell = score.Piece("Shell", "Shell", .5f,
                [new(0, -.5f, 6), new(Falls, 0, .9f, 1, 200), new(Falls + .16f, .5f, 1.9f, 1, 420), new(Falls + .4f, 1, .2f, 1, 700),
                    new(Falls + .5f, 1, .2f, 0, 700)], straight: true);
            score.Ribbon(shell, 0, .3f);
            score.Play(Falls + .5f);
        }),
    ];

    /// <summary>Shells from above, as gulls do with what they want to see open.</summary>
    static Template Drops(string name, Action<SceneObject> shells) => SkillKit.Skill(name, 1.5f, skill =>
    {
        skill.Motion(0, "attack");
        skill.Sound(.45f, "P_SE_Whoosh_2");
        // GullDrops, for example, starts its shells at .5, .66 and .82, and they strike .34 later,
        // at .84, 1 and 1.16.
        shells(skill);
    }, skill => (skill.hitEnemy, skill.intervalTime) = (true, 1.3f));

    // Coins are left to whoever was invited.
    static void Aims(QorSkillAreaTargetElement2 drops, QorSkillAreaTargetElement2.TargetSelectMode at) =>
        (drops.areaLength, drops.targetSelectMode, drops.generateSkillAssetNames, drops.useCoinSearch) = (30, at, [Bundle + ":Shell"], false);

    /// <summary>From beyond the picture to her place above the party.</summary>
    static Template Comes(string name, int words) => SkillKit.Skill(name, 2, skill =>
    {
        // Takes no time, so she is out of sight at once. The next move is its exact opposite and
        // brings her back to where she started; whoever changes one has to change the other.
        skill.At<QorSkillMovingElement2>(0, away => (away.movingPosition, away.hokanTime) = (new(0, 3.5f, -5), 0));
        skill.At<QorSkillMovingElement2>(.05f, home => (home.movingPosition, home.hokanTime) = (new(0, -3.5f, 5), .9f));
        skill.Motion(0, "step", WrapMode.Loop);
        skill.Sound(.1f, "P_SE_Whoosh_3");
        // The flight starts at .05 and takes .9, so she arrives at .95. Hop and balloon wait for
        // that moment.
        skill.Motion(.95f, "hop");
        skill.At<QorSkillBattleChatElement>(.95f, says => says.m_BattleChatGUIData =
            new(QorDialogBoxTypes.Balloon, QorBalloonEmotionTypes.Happy, [words], 1.6f, new(0, 2.4f, 0), null)
            {
                m_TextSize = new(24, 24),
                m_MaxReduceScaleSize = .3f,
            });
    }, skill => (skill.intervalTime, skill.stopAnimationAtTheEnd) = (2, true));
}
