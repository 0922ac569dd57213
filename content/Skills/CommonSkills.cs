using Vantoria.Content.Art.Toys;
using Vantoria.Content.Managers;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Skills;

/// <summary>Skills shared by all units of a side: reactions to hits, falls and shots.</summary>
internal static class CommonSkills
{
    public const string Players = "P_Player_Common", Foes = "P_Enemy_Common";

    /// <summary>On the struck unit: light, hard, or on a weak point.</summary>
    public const string Struck = "P_Common:Struck", StruckHard = "P_Common:StruckHard", StruckWeak = "P_Common:StruckWeak";

    /// <summary>On whoever is struck by a small thing beside the blow itself: against the whole defence it would come to nothing.</summary>
    public const string Scratched = "P_Common:Scratched";

    /// <summary>The princess calls the helper of her dress.</summary>
    public const string Call = Players + ":Call";

    /// <summary>Her call for a helper, before she kicks him.</summary>
    public const string DressCalls = Players + ":DressCall";

    /// <summary>At the place of a collected item.</summary>
    public const string Taken = "P_Common:Taken";

    /// <summary>The same for a helper, who disappears with it.</summary>
    public const string HelperGoes = "P_Common:HelperGoes";

    /// <summary>Effects of items on the stage on the unit that takes them.</summary>
    public const string Sweets = "P_Common:Sweets", Heal = "P_Common:Player_Heal_Hit", HealAll = "P_Common:HealAll";

    /// <summary>On whoever has just survived a deadly blow.</summary>
    public const string Survives = "P_Common:Survives";

    /// <summary>Damage of poison at the end of a turn.</summary>
    public const string Poisoned = "P_Common:Poisoned";

    /// <summary>A companion gets well by what it took from a foe; the second one lets that fly home first.</summary>
    public const string Sipped = "P_Common:Sipped", BroughtHome = "P_Common:BringsHome";

    /// <summary>Effects on a unit act: a curse at the end of a turn, a theft, a lost life.</summary>
    public const string Cursed = "P_Common:Cursed", Stolen = "P_Common:Stolen", Undone = "P_Common:Undone", Unravels = "P_Common:Unravels";

    /// <summary>What a unit does in a turn that it has lost.</summary>
    public const string Dazed = "P_Common:Dazed";

    /// <summary>A unit leaves the stage unhurt.</summary>
    public const string ShownOut = "P_Common:ShownOut";

    /// <summary>A unit that may be felled at once is.</summary>
    public const string BlownOut = "P_Common:BlownOut";

    /// <summary>The heart of a fallen member floats up, where others can reach it.</summary>
    public const string HeartRises = "P_Common:HeartRises";

    /// <summary>Strength of a companion's bump into a foe.</summary>
    public const float BumpPower = 3;

    /// <summary>A star of a mission or a gift appears.</summary>
    public const string Star = "P_GUI_Skill:Star";

    const int CallText = 2005026;

    /// <summary>Letters for a small, a middle and a big unit.</summary>
    static readonly string[] sizes = ["S", "M", "B"];

    static readonly Color flash = new(2.3f, 2.2f, 1.9f);

    public static IEnumerable<PackStep> Steps =>
    [
        Step("P_Common", () =>
        [
            Blow("Struck", "P_SE_Hit_Light_1", stop: .075f, push: .25f), Blow("StruckHard", "P_SE_Hit_Heavy_1", stop: .125f, push: .45f),
            Blow("StruckWeak", "P_SE_Hit_Critical_1", stop: .2f, push: .7f),
            Blow("Scratched", "P_SE_Hit_Light_1", stop: .075f, push: .25f, Scratches),
            HealHit("Player_Heal_Hit", .3f), .. BattleEffects.All(), Endings.Make(),
            HealHit("HealAll", 1), HealHit("Survives", .3f, isNeverForbidden: true), HealHit("Sipped", .035f), BringsHome(), Eats(), Poison(), Curse(), Sign("Stolen", "Greeting", "P_SE_Coin_1"),
            Sign("Undone", "Sink", "P_SE_Debuff"), Unravel(), LosesItsTurn(), LeavesTheField(), GoesOut(), Heart(), .. Knacks.Signs.All, .. Knacks.Lasting.Skills, Knacks.Gestures.Night(),
            Knacks.Gestures.Spotlight(), Sign("Taken", "Puff", "P_SE_Coin_1"), HelperLeaves(), Sign("DeckBuffSkill", "Rise", "P_SE_Buff"),
            .. Enumerable.Range(1, 3).Select(i => Blesses("PrincessBuff_" + i)),
            .. Enumerable.Range(1, 5)
                .SelectMany(i =>
                    sizes.Select(size => SecondAct($"Change_type_{i:D2}_{size}", i switch { 4 => "attack_up", 5 => "defence_up", _ => null }))),
            .. Treasures.OnStage, .. FoundSkills.All,
        ], inputs =>
        {
            inputs.AddFile("Art/Pictures/HudArt.cs");
            inputs.AddFile("Art/Toys/Treasures.cs");
            inputs.AddFile("Art/Toys/FoundThings.cs");
        }),
        Step("P_GUI_Skill", () =>
            [
                .. GiftCheers.All, Heard("Star", .3f, "P_SE_Star_1"), Heard("AreaUnLockSkill", 1, "P_SE_LevelUp"),
                Heard("StageUnLockSkill", 1, "P_SE_Star_1"),
            ]),
        Step(Players, () =>
        [
            Hurt("hurt"), Shot(), Leap(), Kick(), Bump(), Greet(), Step(), Called(), Cheer(), Lights(), Trot(), Win(), Lose(), WiseWord(), Honey(),
            HealHit("Shared", .08f), Unrolls(), .. DressCall.All, .. GullSkills.All,
            Fall("dead", 1.3f, .5f, "Puff", "P_SE_Bounce_Felt_1"),
        ]),
        Step(Foes, () => [Hurt("hurt"), PartBreaks(), Bursts(), BossFalls(), Enter(), .. ThrownBack(), .. FoeSkills.Things, FoeTricks.StolenLight],
            inputs => inputs.AddFiles("Art/Toys", nameof(FoeTricks) + "*.cs")),
    ];

    public static PackStep Step(string bundle, Func<EngineObject[]> make, Action<Inputs>? more = null) =>
        new(bundle, inputs =>
        {
            more?.Invoke(inputs);
            inputs.AddFiles("Skills", "*.cs");
            inputs.AddFile("Managers/Shots.cs");
            inputs.AddFile("../src/Server/Actions/WashedCoins.cs");
        }, outputs => outputs.Bundle(bundle, make(), SharedParts.Holds));

    /// <summary>
    /// Goes on while both stand still for the weight of the blow. The battle itself shows how much it was worth, by an effect of <see cref="Blows"/>.
    /// </summary>
    /// <param name="harms">More than damage.</param>
    public static Template Blow(string name, string sound, float stop, float push, Action<SceneObject>? harms = null) =>
        SkillKit.Skill(name, stop + .4f, skill =>
        {
            if (harms == null)
                skill.At<QorSkillDamageElement2>(0);
            else
                harms(skill);
            foreach (var hurt in skill.GetAllBelow<BlowElement>())
                hurt.leavesAllOrNothing = true;
            // A heavy one also stops the owner of the projectile.
            if (push > .4f)
                skill.At<QorSkillHitStopElement3>(0, s => s.pauseTime = stop);
            else
                skill.At<QorSkillHitStopElement2>(0, s => s.pauseTime = stop);
            skill.At<StruckLightElement>(0, light => (light.changeColor, light.changeTime) = (flash, 0));
            skill.Sound(0, sound);
            skill.Quake(0, push * .3f, .33f);
            skill.At<QorSkillAvatarColorElement>(stop, plain => plain.changeTime = .2f);
            skill.At<GivingWayElement>(stop, back => back.length = push);
        }, skill => skill.hitStopRunning = true);

    /// <summary>Small damage that no defence swallows.</summary>
    public static void Scratches(SceneObject blow) => blow.At<QorSkillInvalidDeffenceDamageElement>(0, small => small.InvalidDeffenct = true);

    /// <summary>After so many seconds one has seen what somebody suffers at the end of a turn, and others may act.</summary>
    public const float Suffering = .3f;

    /// <summary>Started with the share that the poison takes.</summary>
    static Template Poison() => SkillKit.Skill("Poisoned", .9f, skill =>
    {
        skill.Shows(0, "Venom", .6f);
        skill.Sound(0, "P_SE_Debuff");
        skill.At<QorSkillPercentDamageElement2>(.25f, hurt =>
        {
            hurt.percentType = PercentDamageType.MaxHP;
            hurt.useAtkPower = true;
            hurt.useBlock = false;
            hurt.invalidReflect = true;
            hurt.buffMetaData = BuffType.Poison;
        });
    }, skill => skill.intervalTime = Suffering);

    /// <summary>Takes as many lives as the effect that starts it is strong.</summary>
    static Template Unravel() => SkillKit.Skill("Unravels", .9f, skill =>
    {
        skill.Shows(0, "Sink", .6f);
        skill.Sound(0, "P_SE_Debuff");
        skill.At<QorSkillDownReviveBuffDamageElement>(.25f);
    }, skill => skill.intervalTime = Suffering);

    /// <summary>Its damage is that of the curse.</summary>
    static Template Curse() => SkillKit.Skill("Cursed", .9f, skill =>
    {
        skill.Shows(0, "Sink", .6f);
        skill.Sound(0, "P_SE_Debuff");
        skill.At<QorSkillPercentDamageElement2>(.25f, hurt =>
        {
            hurt.percentType = PercentDamageType.Constant;
            hurt.useAtkPower = true;
            hurt.useBlock = false;
            hurt.invalidReflect = true;
            hurt.buffMetaData = BuffType.TWCurse;
        });
    }, skill => skill.intervalTime = Suffering);

    static Template LosesItsTurn() => SkillKit.Skill("Dazed", .7f, skill =>
    {
        skill.Motion(0, "hurt");
        skill.Face(0, QorAvatar.LooksType.Hurt, .7f);
        Knacks.Signs.Show(skill, "stun");
    }, skill => skill.intervalTime = .6f);

    static Template HelperLeaves() => SkillKit.Skill("HelperGoes", .3f, skill =>
    {
        skill.Shows(0, "Puff", .6f);
        skill.Sound(0, "P_SE_Whoosh_1");
    }, skill => skill.ownerDestroyAtTheEnd = true);

    static Template LeavesTheField() => SkillKit.Skill("ShownOut", 1.2f, skill =>
    {
        skill.Motion(0, "hurt");
        skill.Shows(0, "Puff", .3f);
        skill.Sound(0, "P_SE_Whoosh_3");
        skill.At<QorSkillDeadOutMovingElement>(0, door =>
        {
            // A member of the party leaves a heart, as always.
            (door.keepTime, door.deadHeart) = (1.1f, true);
            door.m_MovingDatas = [new() { movingPosition = new(0, 1.2f, -1.5f), hokanTime = .25f },
                new() { startMovingTime = .3f, movingPosition = new(0, 7, -16), hokanTime = .6f, moveCurveSpeed = 1 }];
        });
    });

    static Template GoesOut() => SkillKit.Skill("BlownOut", .4f, skill => skill.At<QorSkillDeathDamageElement3>(0, last =>
    {
        (last.useNormalDamage, last.checkType, last.directPercent) = (false, QorSkillDeathDamageElement2.CheckType.Direct, Crafts.Thorns.Surely);
        (last.skillTarget, last.deathDamageSkillName) = (DeadlyElement.NotifyTaeget.OwnersEnemy, Undone);
    }));

    static Template Heart() => SkillKit.Skill("HeartRises", 1.6f, skill =>
    {
        skill.At<QorSkillDeadDropMovingElement2>(0, heart =>
        {
            heart.keepTime = 1.4f;
            heart.moveTargetPosition = new(0, 2, 0);
            heart.moveTargetRadiuse = .8f;
        });
        skill.Shows(0, "Heal");
    });

    /// <summary>Only shows an effect on the unit.</summary>
    static Template Sign(string name, string effect, string sound) => SkillKit.Skill(name, .8f, skill =>
    {
        skill.Shows(0, effect, .6f);
        skill.Sound(0, sound);
    });

    /// <summary>Begins with each member a moment later.</summary>
    static Template Blesses(string name) => SkillKit.Skill(name, .8f, skill =>
    {
        const int members = 6;
        skill.Shows(0, "Rise", .6f);
        skill.At<PartySoundElement>(0, sound => sound.steps = [.. Enumerable.Range(1, members).Select(step => $"P_SE_Bonus_{step}")]);
    });

    /// <summary>An enemy with few hit points left draws breath and fights on in another way. The blow that brought it there is seen first.</summary>
    static Template SecondAct(string name, string? sign) => SkillKit.Skill(name, 2, skill =>
    {
        const float start = .5f, end = start + .45f, middle = 1.8f, before = 4;
        skill.Shows(start, "Menace", middle).offsetX = before;
        skill.Sound(start, "P_SE_Threat");
        skill.Shows(end, "Toll", middle).offsetX = before;
        skill.Shows(end, "Rise", middle).offsetX = before;
        skill.Quake(end, .4f, .5f);
        skill.Sound(end, "P_SE_Boss");
        if (sign != null)
            Knacks.Signs.Show(skill, sign, end);
    });

    /// <summary>The screen itself animates the picture, so the skill has only the sound.</summary>
    static Template Heard(string name, float length, string sound) => SkillKit.Skill(name, length, skill => skill.Sound(0, sound));

    /// <summary>Sweets make a unit larger, and stronger until it falls.</summary>
    static Template Eats() => SkillKit.Skill("Sweets", 1, skill =>
    {
        skill.At<QorSkillStageItemElement2>(0, sweets => sweets.itemType = StageItem.SweetsItem);
        skill.Face(0, QorAvatar.LooksType.Joy, 1);
        skill.Shows(0, "Rise", .7f);
        skill.Sound(0, "P_SE_Buff");
    });

    /// <param name="isNeverForbidden">Something may keep healing off: with a single hit point left that would be the end.</param>
    static Template HealHit(string name, float share, bool isNeverForbidden = false) => SkillKit.Skill(name, 1, skill =>
    {
        if (isNeverForbidden)
            skill.At<QorSkillDeleteBuffElement>(0, rub => rub.DeleteBuffs = [BuffType.NotRecoveryHp]);
        skill.At<QorSkillRecoveryElement2>(0, heal => heal.recoveryRitu = share);
        skill.Shows(0, "Heal", .7f);
        skill.Sound(0, "P_SE_Heal");
    });

    /// <summary>Begins where a foe was struck: whoever struck it gets well as soon as that has come home.</summary>
    static Template BringsHome() => SkillKit.Skill("BringsHome", 1, skill =>
    {
        skill.Shows(0, "Sip");
        // It is meant for that one only, wherever he is and whatever he does by then.
        skill.At<QorSkillSphereHitElement2>(BattleEffects.ThrowTime, home =>
        {
            (home.hitRadius, home.reachesWaiting, home.hitSkillPosition) = (SkillKit.WholeField, true, HitSkillPos.HitCharacterCenter);
            (home.normalHitSkillAssetName, home.weakHitSkillAssetName) = (Sipped, Sipped);
        });
    }, skill => skill.hitFriend = true);

    static Template Hurt(string clip) => SkillKit.Skill("Hurt", .6f, skill =>
    {
        skill.Motion(0, clip);
        skill.Face(0, QorAvatar.LooksType.Hurt, .6f);
    });

    /// <param name="lies">Seconds after which one has seen who has fallen: others do not wait until it is gone.</param>
    static Template Fall(string clip, float seconds, float lies, string effect, string sound) => SkillKit.Skill("Dead", seconds, skill =>
    {
        skill.Motion(0, clip, WrapMode.ClampForever);
        skill.Face(0, QorAvatar.LooksType.Hurt, 0);
        skill.Shows(seconds - .1f, effect, .6f);
        skill.Sound(seconds - .15f, sound);
    }, skill => (skill.intervalTime, skill.ownerInvisibleAtTheEnd, skill.priority) = (lies, true, 10));

    /// <summary>A part of a large one comes apart, and from then on no blow there hurts it more than another.</summary>
    static Template PartBreaks() => SkillKit.Skill("PartBreaks", .9f, skill =>
    {
        skill.Motion(0, "hurt");
        skill.Face(0, QorAvatar.LooksType.Hurt, .9f);
        skill.Shows(.05f, "Crack", 1.4f).offsetX = 3;
        skill.Quake(0, .35f);
        skill.Sound(0, "P_SE_Hit_Weak_1");
    });

    /// <summary>The last blow throws one of the Hush up, and in the air it comes apart.</summary>
    static Template Bursts() => SkillKit.Skill("Dead", .8f, skill =>
    {
        const float end = .55f;
        skill.Motion(0, "dead", WrapMode.ClampForever);
        // Ends the flames on its body.
        skill.At<QorSkillBodyParticleElement>(0, fire => fire.particleMode = QorSkillBodyParticleElement.ParticleMode.EmissionOff);
        skill.Face(0, QorAvatar.LooksType.Hurt, 0);
        skill.At<QorSkillMovingElement2>(0, flies => (flies.movingPosition, flies.hokanTime) = (new(0, 1.7f, -2), end));
        skill.Shows(end, "Gone", .7f).offsetX = 6;
        skill.Sound(end, "P_SE_Hush_Gone_1");
        GimmickSkills.FreesStage(skill, end);
        skill.At<QorSkillAvatarAlphaFadeElement2>(end, gone => (gone.targetAlpha, gone.alphaAnimationTime) = (0, .08f));
    }, skill => (skill.intervalTime, skill.ownerInvisibleAtTheEnd, skill.priority) = (.8f, true, 10));

    /// <summary>Bell after bell breaks out of it before it is gone.</summary>
    static Template BossFalls() => SkillKit.Skill("DeadBoss", 2, skill =>
    {
        // So far before its middle nothing is hidden by its own body.
        const float end = 1.75f, before = 3;
        skill.Motion(0, "dead", WrapMode.ClampForever);
        skill.Face(0, QorAvatar.LooksType.Hurt, 0);
        skill.Quake(0, .15f, end);
        foreach (var (time, y, z, sound) in (ReadOnlySpan<(float, float, float, string)>)[(.3f, 2.6f, -.8f, "P_SE_Hit_Weak_1"),
            (.65f, 1.2f, .9f, "P_SE_Hit_Weak_2"), (1, 2, .1f, "P_SE_Hit_Weak_1"), (1.3f, .9f, -.7f, "P_SE_Hit_Weak_2")])
        {
            skill.Shows(time, "Crack", y, z).offsetX = before;
            skill.Sound(time, sound);
        }
        foreach (var (y, z) in (ReadOnlySpan<(float, float)>)[(.7f, -1), (.7f, 1), (2.2f, 0)])
            skill.Shows(end, "Gone", y, z).offsetX = before;
        skill.Shows(end, "Toll", 1.4f);
        skill.Quake(end, .5f, .6f);
        skill.Sound(end, "P_SE_Hit_Critical_1");
        skill.Sound(end, "P_SE_Hush_Gone_3");
        GimmickSkills.FreesStage(skill, end);
    }, skill => (skill.intervalTime, skill.ownerInvisibleAtTheEnd, skill.priority) = (2, true, 10));

    /// <summary>The flight lasts until the battle ends it; coins on the way are taken, also by somebody whom a sweet makes larger meanwhile.</summary>
    static Template Shot() => SkillKit.Skill<QorSkill2UpdateScale>("Shot", -1, skill =>
    {
        skill.Motion(0, "fly", WrapMode.Loop);
        skill.Motion(.22f, "jump", WrapMode.Loop, .2f);
        skill.Face(0, QorAvatar.LooksType.Joy, 0);
        skill.Every<QorSkillParticleElement2>(.12f, -1, .05f, trail => trail.particleName = BattleEffects.Bundle + ":Trail").From(.7f);
        skill.At<QorSkillMovingHitElement2>(0, take => (take.damageHit, take.hitRadius, take.keepTime) = (false, .9f, 60)).From(.7f);
    }, skill => (skill.stopAnimationAtTheEnd, skill.linkMode, skill.updateSkillScale) = (true, LinkMode.RootTraceSkillScale, true));

    /// <summary>The finger has let go: the warden throws herself feet first towards the unit in the loop of the rope.</summary>
    static Template Leap() => SkillKit.Skill("Leap", .4f, skill =>
    {
        skill.Motion(0, "leap", WrapMode.ClampForever, 0);
        skill.Face(0, QorAvatar.LooksType.Attack, .4f);
    });

    /// <summary>Her feet touch it, and she hops back to rest.</summary>
    static Template Kick() => SkillKit.Skill("Kick", .7f, skill =>
    {
        skill.Motion(0, "kick", blend: 0);
        skill.Face(0, QorAvatar.LooksType.Attack, .35f);
        skill.At<QorSkillParticlePrincessNodeElement>(.3f, dust => (dust.particleName, dust.linkMode, dust.linkNodeName) =
            (BattleEffects.Bundle + ":Puff", LinkMode.NodeTrace, "Bip01 Footsteps"));
        skill.Shows(0, "Spark", .6f, .8f);
        skill.Sound(0, "P_SE_Kick_1");
        skill.Quake(0, .07f, .25f);
    });

    /// <summary>Units that it touches on the way are struck, and the unit flies on.</summary>
    static Template Bump() => SkillKit.Skill("Bump", 1, skill =>
    {
        skill.Strikes(0, 1.5f, BumpPower, Struck).From(.7f);
        skill.Motion(0, "bounce", blend: 0);
        skill.Motion(.3f, "jump", WrapMode.Loop);
        skill.Face(0, QorAvatar.LooksType.Attack, 1);
    }, skill =>
    {
        skill.hitEnemy = true;
        skill.hitGimmick = true;
        skill.intervalTime = .6f;
        skill.stopAnimationAtTheEnd = true;
    });

    /// <summary>A friend was touched by a companion in flight.</summary>
    static Template Greet() => SkillKit.Skill("Greet", .6f, skill =>
    {
        skill.Motion(0, "bounce", blend: 0);
        skill.Face(0, QorAvatar.LooksType.Joy, .6f);
        skill.Shows(0, "Greeting", 1.4f);
    });

    /// <summary>Reflects a hit to the attacker. The ring is as big as the reflecting enemy.</summary>
    static IEnumerable<Template> ThrownBack() => new[] { ("S", "Wave"), ("M", "Ring"), ("L", "Toll") }.Select(size =>
        SkillKit.Skill("Enemy_Reflect_Damage_" + size.Item1, .7f, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Shows(0, size.Item2, .7f);
            skill.Sound(0, "P_SE_Hit_Heavy_1");
        }));

    /// <summary>A boss shows itself: it gets dark, a shape stands there, and with the blow of its own bell its figure is revealed.</summary>
    static Template Enter() => SkillKit.Skill("Enter", 2.2f, skill =>
    {
        const float toll = 1.08f;
        skill.At<QorSkillAvatarColorElement>(0, dark => (dark.changeColor, dark.changeTime) = (new(.1f, .06f, .16f), 0));
        skill.Shows(0, "Gloom").rotationFix = true;
        skill.Sound(.2f, "P_SE_Boss");
        // From here on the colour comes back by itself, even if the player goes on at once.
        skill.At<QorSkillAvatarColorElement>(.05f, light => light.changeTime = toll + .3f);
        // All bosses are heavy, and it tolls as they come down.
        skill.Motion(toll - .92f, "attack");
        skill.Shows(toll, "Entrance", 1.8f).rotationFix = true;
        skill.Sound(toll, "P_SE_Hit_Critical_1");
        // In the same frame: a skipped rest must not leave the screen white.
        skill.At<QorSkillAvatarColorElement>(toll, white => (white.changeColor, white.changeTime) = (flash, 0));
        skill.At<QorSkillAvatarColorElement>(toll, plain => plain.changeTime = .4f);
        skill.Quake(toll, .7f, .8f);
    }, skill => skill.intervalTime = 2.2f);

    /// <summary>A pet's turn: it calls small lights down on the nearest enemy. Its master is mostly too far from any to strike from there.</summary>
    static Template Cheer() => SkillKit.Skill("Cheer", .9f, skill =>
    {
        skill.Motion(0, "attack");
        skill.At<QorSkillAreaTargetElement2>(.03f, call => (call.areaLength, call.generateSkillAssetNames) = (SkillKit.WholeField, [Players + ":Lights"]));
        // The lights fall while others begin. Before they are called it must not run after its master.
    }, skill => (skill.hitEnemy, skill.intervalTime) = (true, .2f));

    static Template Lights() => SkillKit.Skill("Lights", .7f, skill =>
    {
        skill.Shows(0, "Shower");
        skill.Strikes(.35f, 2, .8f, Struck);
    }, skill => skill.hitEnemy = true);

    /// <summary>After a while without input a hint appears: the titles of the first tips, one after another.</summary>
    static Template WiseWord() =>
        SkillKit.Skill("WiseWord", -1, skill => skill.Every<QorSkillBattleChatElement2>(9, -1, 3, says => says.battleChatGUIData =
            [.. ((int[])[2, 4, 5, 10]).Select(tip => new QorBattleChatGUIData(QorDialogBoxTypes.Balloon, QorBalloonEmotionTypes.Happy,
                [World.Tables.TipRows.TitleOf(tip)], 3,
                new(0, 2.6f, -1), null) { m_TextSize = new(20, 20), m_MaxReduceScaleSize = .3f })]));

    /// <summary>Enough for all units, also for those who wait for their throw.</summary>
    static Template Honey() => SkillKit.Skill("Honey", 1.1f, skill =>
    {
        skill.Motion(0, "attack");
        skill.Shows(.1f, "Rise", .8f);
        skill.At<QorSkillSphereHitElement2>(.4f, shares =>
        {
            (shares.hitRadius, shares.reachesWaiting) = (14, true);
            shares.normalHitSkillAssetName = Players + ":Shared";
            shares.weakHitSkillAssetName = Players + ":Shared";
            shares.hitSkillPosition = HitSkillPos.HitCharacterCenter;
        });
    }, skill => (skill.hitFriend, skill.intervalTime) = (true, .5f));

    /// <summary>Plays until the pet has caught up.</summary>
    static Template Trot() =>
        SkillKit.Skill("Trot", -1, skill => skill.Motion(0, "step", WrapMode.Loop), skill => skill.stopAnimationAtTheEnd = true);

    /// <summary>Towards a target that is out of reach.</summary>
    static Template Step() => SkillKit.Skill("Step", .45f, skill =>
    {
        skill.Motion(0, "run", WrapMode.Loop);
        skill.At<WalkUpElement>(0, way => way.keepTime = .4f);
    }, skill => (skill.intervalTime, skill.stopAnimationAtTheEnd) = (.4f, true));

    static Template Called() => SkillKit.Skill("Call", .6f, skill =>
    {
        skill.At<QorSkillPrincessVoiceElement2>(0, voice => voice.VoiceType = QorPrincessVoiceManager.VOICE_TYPE.KCIK_BUTTON);
        skill.Sound(0, "P_SE_Buff");
        skill.Shows(0, "Rise", .6f);
        skill.At<QorSkillBattleChatElement>(0, says => says.m_BattleChatGUIData =
            new(QorDialogBoxTypes.Balloon, QorBalloonEmotionTypes.Happy, [CallText], 1.8f, new(0, 4.4f, -1.5f), null)
                { m_TextSize = new(24, 24), m_MaxReduceScaleSize = .3f });
        skill.At<QorSkillSummonPrincessOrderUnitElement>(.3f);
    });

    static Template Unrolls() => SkillKit.Skill("Unrolls", .3f, skill =>
    {
        skill.Shows(0, "Puff", .6f);
        skill.Sound(0, "P_SE_Curtain");
        skill.At<QorSkillAppearPrincessOrderUnitFromBallElement>(.05f);
    });

    static Template Win() => SkillKit.Skill("Win", 3, skill =>
    {
        skill.Motion(0, "win", WrapMode.Loop);
        skill.Face(0, QorAvatar.LooksType.Joy, 3);
        skill.Shows(.1f, "Confetti", 1.6f);
    }, skill => skill.stopAnimationAtTheEnd = true);

    /// <summary>As long as the player may take to read why the party has lost.</summary>
    static Template Lose() => SkillKit.Skill("Lose", 60, skill =>
    {
        skill.Motion(0, "lose", WrapMode.Loop);
        skill.Face(0, QorAvatar.LooksType.Hurt, 60);
        skill.Sound(.1f, "P_SE_Debuff");
    }, skill => skill.stopAnimationAtTheEnd = true);
}
