using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Managers;
using Vantoria.Content.Skills;
using Vantoria.Content.Skills.Crafts;
using Vantoria.Content.Sound;
using Vantoria.Content.World;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Families.LostProperty;
using Vantoria.Game.Battle.Families.Trades;
using Vantoria.Game.Battle.Units.Traits;

namespace Vantoria.Content.Art.Toys;

/// <summary>Battle components of each unit: its collider, and its skills by their purpose.</summary>
internal static class Fighters
{
    public const string CommonPreset = "PresetPlayerEmpty";

    /// <summary>Skills that reach farther find a foe by its middle. Whoever stopped at their very end would strike nobody until the wave ends.</summary>
    const float FarthestSight = 10;

    public static string PresetOf(int job) => CommonPreset + job;

    public static void AddCompanion(SceneObject o, UnitDef who)
    {
        var unit = Shots.AddShooter(o, who.Plays.Add);
        (unit.shotSkillName, unit.hitSkillName, unit.winSkillName) = (Own("Shot"), Own("Bump"), Own("Win"));
        (unit.normalDamageSkillName, unit.deadSkillName) = (Own("Hurt"), Own("Dead"));
        unit.forwardStepSkillName = Own("Step");
        unit.blowEnding = Endings.Of(who);
        unit.playerDeadDropItemAssetName = unit.npcDeadDropItemAssetName = Treasures.DeadHeart;
        unit.enemySeartchBoxs = LooksAbout(o, SightOf(who));
        unit.tapSkillNames = who.SkillNames("Tap");
        // Attacks with a long range are shown by a wider picture.
        if (who.Pattern is SkillPattern.Rain or SkillPattern.TimeStop or SkillPattern.Heal)
            unit.tapCameraMode = QorPlayerBattleController2.TapCameraMode.AllCharacterCamera;
        unit.normalSkillNames = [.. who.SkillNames("Turn")];
        if (who.Knacks.Contains(Skills.Knacks.Marks.Deafens))
            unit.faintDefenseRate = Game.Battle.Units.Chance.Sure / 4;
        if (who.Treat > 0)
            unit.treat = World.Treats.On(who.Treat);
        unit.findsWeakColours = who.Knacks.Contains(Skills.Knacks.Wounds.ChangesColour);
        unit.strikesWithLight = who.Knacks.Any(knack => knack.StrikesWithLight);
        unit.goesThroughDefence = who.Knacks.Any(knack => knack.GoesThroughDefence);
        unit.throwsAgainstThings = who.Knacks.Any(knack => knack.NeedsFreeWay);
        if (who.CallTurns > 0)
            o.With<QorBattleNpcSkillComponent>(call => (call.battleNpcSkillName, call.maxSkillTurn) = (CompanionSkills.Call(who.Job), who.CallTurns));
        var voice = Voices.Of(who.Name.En);
        // Silent in their own turns: then the whole party strikes, one after another.
        o.With<VoiceComponent>(calls =>
        {
            calls.voice.thrown = [voice + "_Go_1", voice + "_Go_2"];
            calls.voice.strikes = [voice + "_Skill"];
            calls.voice.hurt = [voice + "_Hurt"];
            calls.voice.glad = [voice + "_Win"];
        });
        if (UnitSteps.ShowsOwnThing(who))
            o.With<OwnThingComponent>();
        who.Plays.Set(o, who);

        static string Own(string name) => $"{CommonSkills.Players}:{name}";
    }

    /// <summary>How near its target must be for its skill.</summary>
    public static float SightOf(UnitDef who) => MathF.Min(who.Knacks.Max(knack => knack.Sight) ?? Skills.Knacks.Knack.Near, FarthestSight);

    /// <summary>A costume with a wearer.</summary>
    public static void AddWoolBall(SceneObject o)
    {
        var unit = Shots.AddShooter(o, ball => ball.With<QorPlayerBattleController2>());
        unit.shotSkillName = CommonSkills.Players + ":Shot";
        unit.hitSkillName = CommonSkills.Players + ":Unrolls";
        unit.tapSkillNames = [.. Enumerable.Repeat(unit.hitSkillName, 5)];
        unit.normalSkillNames = [.. unit.tapSkillNames];
        unit.enemySeartchBoxs = LooksAbout(o, Skills.Knacks.Knack.Near);
    }

    /// <summary>Creates the search boxes for its tap and for each skill level.</summary>
    static QorEnemySearchBox[] LooksAbout(SceneObject o, float sight) =>
        [.. Enumerable.Repeat(o.Child("Search").At(0, .7f).With<QorEnemySearchBox>(box =>
        {
            box.enemySearchStartZ = 0;
            box.enemySearchStartY = 1;
            box.enemySsearchHeight = 14;
            box.minSearchLength = 0;
            box.maxSearchLength = sight;
        }), 6)];

    /// <summary>A wall that stops shot companions.</summary>
    /// <param name="air">Free height below one that flies.</param>
    public static void AddFoe(SceneObject o, string name, float tall, float air = 0)
    {
        o.Layer = (int)Layer.Enemy;
        // Drawn or pushed, it moves whoever lies in its way aside: with its speed it would hurl them across the stage.
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity, body.Carries) = (true, false, false));
        var height = tall - air;
        var radius = MathF.Min(height * .42f, .8f);
        o.Child("Collider").On((int)Layer.Enemy).With<CapsuleCollider>(body =>
            (body.Radius, body.Height, body.Center) = (radius, MathF.Max(height, 2 * radius), new(0, air + MathF.Max(height / 2, radius), 0)));
        o.With<QorSkillManager2>();
        o.With<VoiceComponent>(calls => calls.voice.turn = Voices.OfTheHush);
        var isBoss = Enemies.All.Any(enemy => enemy.Model == name && enemy.Boss);
        FoeTricks.Add(o, name, foe =>
        {
            (foe.normalDamageSkillName, foe.deadSkillName) = (CommonSkills.Foes + ":Hurt", CommonSkills.Foes + ":Dead");
            (foe.normalSkillNames, foe.bossEnemy) = ([.. FoeSkills.Names(name)], isBoss);
            (foe.blowEnding, foe.hintText) = (Endings.OfFoe(name), WaveHints.TextOf(name));
            foe.warningSkillNames = Ailing.WarningsOf(name);
            // Towards the thrower, who sees its weak spot; it turns round only to strike.
            foe.dirMode = DirMode.Left;
            if (Array.Find(Enemies.All, enemy => enemy.Model == name) is { } listed)
                foe.woolColor = Kit.Rgb(listed.Wool);
            if (isBoss)
                (foe.enterSkillName, foe.deadSkillName) = (CommonSkills.Foes + ":Enter", CommonSkills.Foes + ":DeadBoss");
            // The table of enemies has their hit points.
            var parts = Enemies.All.Max(enemy => enemy.Model == name ? enemy.Parts?.Length : 0) ?? 0;
            (foe.partsStatus1, foe.partsStatus2, foe.partsStatus3) = (Part(1), Part(2), Part(3));

            QorPartsStatusData2? Part(int number) =>
                number <= parts ? new() { baseHpPower = 1, destructDamageSkillName = CommonSkills.Foes + ":PartBreaks" } : null;
        });
    }

    /// <summary>For supporters, who can't be shot and act in their own turn.</summary>
    public static void AddAlly(SceneObject o, EnemyDef who)
    {
        o.Layer = (int)Layer.Player;
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.Child("Collider").On((int)Layer.Player).With<CapsuleCollider>(body =>
        {
            body.Radius = .6f;
            body.Height = 1.9f;
            body.Center = new(0, .95f, 0);
        });
        o.With<QorSkillManager2>();
        var voice = Units.Named(who.Voice!);
        if (who == Allies.NightClerk)
        {
            o.With<QorSupporterGoemonBattleController>(clerk =>
            {
                clerk.killedSkillName = Office.NextOf(voice);
                Helps(clerk);
                clerk.normalSkillNames = [.. voice.SkillNames(CompanionSkills.Afar)];
            });
            return;
        }
        if (who != Allies.OldHedge)
        {
            o.With<QorSupporterBattleController2>(Helps);
            return;
        }
        o.With<QorBehemothSupporterBattleController2>(hedge =>
        {
            Wards.Fence(o, hedge.shields, voice, from: 0);
            hedge.shieldCount = 7;
            Helps(hedge);
            hedge.normalSkillNames = [.. voice.SkillNames(Wards.Sprout)];
        });

        void Helps(QorSupporterBattleController2 unit)
        {
            (unit.useSearch, unit.m_EnableRankUpSkill, unit.dirMode) = (true, true, DirMode.Left);
            unit.hintText = WaveHints.TextOf(who.Model);
            unit.normalSkillNames = [.. voice.SkillNames(who == Allies.OldWeaver ? CompanionSkills.Afar : "Turn")];
            unit.enterSkillName = unit.winSkillName = $"{CommonSkills.Players}:Win";
            (unit.normalDamageSkillName, unit.deadSkillName) = ($"{CommonSkills.Players}:Hurt", $"{CommonSkills.Players}:Dead");
        }
    }

    /// <summary>Above all units, out of reach of blows.</summary>
    public static void AddBird(SceneObject o, bool steals)
    {
        o.Layer = (int)Layer.PrincessAndPet;
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.With<QorSkillManager2>();
        o.With<QorSupporterBattleController2>(gull =>
        {
            gull.enterSkillName = Own(steals ? "Lurks" : "Comes");
            gull.normalSkillNames = [Own(steals ? "Snatches" : "Drops")];
            gull.winSkillName = Own(steals ? "GetsAway" : "Glad");
            gull.disableNameGUI = true;
            (gull.m_StealDropItem, gull.runningSkillName) = (steals, Own("Flees"));
        });

        static string Own(string skill) => $"{CommonSkills.Players}:Gull{skill}";
    }

    /// <summary>Pets hover beside their masters or run at their heels, and don't collide.</summary>
    public static void AddPet(SceneObject o, string name, Kind kind)
    {
        o.Layer = (int)Layer.PrincessAndPet;
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.With<QorSkillManager2>();
        var pet = PetTricks.Add(o, name);
        pet.normalSkillNames = [.. Enumerable.Repeat(CommonSkills.Players + ":Cheer", 5)];
        if (kind.Air > 0)
            return;
        pet.moveType = QorPetBattleController.MoveType.Ground;
        pet.originHeight = 0;
        pet.offsetStandPos.Y = 0;
        pet.movingSkillName = CommonSkills.Players + ":Trot";
        // The wall behind the party is a gimmick. Pets that wait in the line stand in it, and would be pushed onto the roof.
        pet.blockLayers &= ~(1 << (int)Layer.Gimmick);
    }
}
