/*
 * Checks how models get their bodies and equipment, from the asset names that a job or dress leads
 * to, up to the nodes on which things hang. Most tests make an AvatarRun that packs the wardrobe
 * into bundles, call LoadAvatar, step frames until CheckCompleteEquip, and then look at
 * GetNowEquip or at the scene. Loading is spread over frames, so a test can act in the middle of
 * it by replacing a set, parking the model or giving up. The templates in the wardrobe are shared
 * by the tests, while the runs are not.
 */
using System.Collections;

namespace Vantoria.Game.Tests.Resources;

public class AvatarDressTests
{
    /// <summary>
    /// P_Staff names two nodes and a list of extra ones, of which Nowhere exists on no body here.
    /// P_Fins gives just the beginning of its node names, and P_Set brings P_Staff along as a part
    /// of itself.
    /// </summary>
    static readonly Template[] wardrobe =
    [
        AvatarRun.Body("P_Body", "Grip", "Grip2", "Back", "Fin01", "Fin02", "Fin03"), AvatarRun.Body("P_Other", "Grip"),
        AvatarRun.Thing<QorAvatarNormalEquip>("P_Staff", equip =>
            (equip.attachNodeName, equip.attachNodeName2, equip.attachNodeNameEx) = ("Grip", "Grip2", ["Back", "", "Nowhere"])),
        AvatarRun.Thing<QorAvatarMultipleEquip>("P_Fins", equip => equip.attachNodeName = "Fin"),
        AvatarRun.Thing<QorAvatarVariousNormalEquip>("P_Set", equip => (equip.attachNodeName, equip.subEquipNames) = ("Back", ["P_Staff"])),
        AvatarRun.Clothes("P_Clothes", "Grip", "Back"),
    ];

    [Fact]
    public void Things_hang_on_the_nodes_that_they_name()
    {
        using var run = new AvatarRun(wardrobe);
        var avatar = run.Avatars.CreateAvatar("hero", true);
        AvatarRun.AddUnit<QorPlayerBattleController2>(avatar).SetSkillLevel(1);

        // Twice the same thing is one.
        avatar.LoadAvatar("P_Body", ["P_Fins", "P_Set", "", "P_Clothes", "P_Fins"]);
        run.Run.Until(() => avatar.CheckCompleteEquip());

        var worn = avatar.GetNowEquip()!.equip2obj;
        // Copies are keyed by the asset name and a number. The extra nodes of P_Staff count from 3
        // by their place in the list: Back at index 0 becomes P_Staff3, index 1 yields no copy,
        // and Nowhere at index 2 becomes P_Staff5.
        Assert.Equal(["P_Fins", "P_Set", "P_Clothes", "P_Fins1", "P_Fins2", "P_Fins3", "P_Staff", "P_Staff2", "P_Staff3", "P_Staff5"], worn.Keys);
        // P_Staff5 found no node called Nowhere, so it hangs on the model itself, whose name is
        // hero.
        Assert.Equal(["Fin01", "Fin02", "Fin03", "Grip", "Grip2", "Back", "hero"],
            ((string[])["P_Fins1", "P_Fins2", "P_Fins3", "P_Staff", "P_Staff2", "P_Staff3", "P_Staff5"]).Select(key =>
                worn[key]!.Transform.Parent!.Name));
        // The unit has skill level 1, and just the first of the three fins is drawn; the others
        // exist with their renderers off.
        Assert.Equal([true, false, false], ((string[])["P_Fins1", "P_Fins2", "P_Fins3"]).Select(key => worn[key]!.Get<Renderer>()!.Enabled));
        // Clothes follow the body, not the nodes that they were made on.
        Assert.Equal([avatar.GetNode("Grip"), avatar.GetNode("Back")], avatar.GetNowEquip()!.equipSkinRenderers.Single().Bones);
        Assert.Empty(run.Run.Errors);
    }

    [Fact]
    public void Skills_that_a_body_names_are_loaded_with_it()
    {
        using var run = new AvatarRun([.. wardrobe, Author.Template("P_Skilled", o =>
        {
            o.With<QorAvatarBody>();
            o.With<QorAssetBundleCollectionTest>(needs => needs.testAssetBundlePaths = ["P_Staff"]);
        })]);
        var avatar = run.Avatars.CreateAvatar("", true);
        avatar.LoadAvatar("P_Skilled", []);
        // Nothing but the body's own collection names P_Staff, so its bundle can be looked up only
        // once CheckLoading agrees as well; waiting for the body alone would not prove that.
        run.Run.Until(() => avatar.GetAvatarBody() != null && avatar.CheckLoading());
        Assert.Equal(QorPatchManager.ResultCode.Success, run.Patches.CheckAssetBundleObject("P_Staff"));
    }

    [Fact]
    public void The_old_set_stays_until_the_newest_is_there()
    {
        using var run = new AvatarRun(wardrobe);
        var avatar = run.Dressed("P_Body", "P_Staff");
        var (body, staff) = (avatar.GetAvatarBody(), avatar.GetNormalEquipObject());

        // The download of P_Fins hangs, which keeps the first request busy while the next two
        // arrive. The last of them takes the place of the one in between.
        run.Stuck.Add("P_Fins");
        avatar.LoadAvatar("P_Body", ["P_Fins"]);
        avatar.LoadAvatar("P_Other", []);
        avatar.LoadAvatar("P_Body", ["P_Clothes"]);
        run.Run.Seconds(1);
        Assert.Equal((staff, true, false), (avatar.GetNormalEquipObject(), avatar.CheckLoadingEquipState(), avatar.CheckCompleteEquip()));
        // Replaced while it waited: its body was never requested.
        Assert.Equal(QorPatchManager.ResultCode.None, run.Patches.CheckAssetBundleObject("P_Other"));

        // Now the hanging download is given up after its time limit, and the waiting set with
        // P_Clothes gets its turn.
        run.Patches.networkTimeOutTime = 1;
        run.Patches.noNetworkError = true;
        run.Run.Until(() => avatar.CheckCompleteEquip());

        // Both sets name P_Body, so the body object is kept and just the equipment is exchanged.
        Assert.Equal(body, avatar.GetAvatarBody());
        Assert.True(staff == null);
        Assert.Equal(["P_Clothes"], avatar.GetNowEquip()!.equip2obj.Keys);
        // Long enough for an unused asset to be freed: the staff goes, while the body is still
        // worn and stays.
        run.Run.Seconds(12);
        Assert.Equal(QorPatchManager.ResultCode.None, run.Patches.CheckAssetBundleObject("P_Staff"));
        Assert.Equal(QorPatchManager.ResultCode.Success, run.Patches.CheckAssetBundleObject("P_Body"));
    }

    [Fact]
    public void A_set_without_a_body_leaves_the_old_one_on()
    {
        using var run = new AvatarRun(wardrobe);
        run.Patches.noNetworkError = true;
        var avatar = run.Dressed("P_Body", "P_Staff");
        var staff = avatar.GetNormalEquipObject();

        avatar.LoadAvatar("P_Missing", ["P_Fins"]);
        // No bundle is called P_Missing, yet this wait ends: complete means that loading is over,
        // not that the new set is worn.
        run.Run.Until(() => avatar.CheckCompleteEquip());

        Assert.Equal(staff, avatar.GetNormalEquipObject());
        Assert.True(avatar.GetNode("Grip") != null);
        // The wait for a model without a body ends.
        Assert.Null(run.Dressed("P_Missing").GetAvatarBody());
    }

    [Fact]
    public void Parked_models_change_when_they_come_back()
    {
        using var run = new AvatarRun(wardrobe);
        var avatar = run.Dressed("P_Body");
        avatar.SetAvatarName("hero");
        run.Avatars.AddAvatar(avatar);
        // Switched off by hand, to show that coming back turns on the model but not a child that
        // was off before.
        var hidden = avatar.Object.Child("Hidden").Off();

        run.Avatars.RecycleAvatar("hero");
        avatar.LoadAvatar("P_Body", ["P_Staff"]);
        run.Run.Seconds(1);
        // A parked model accepts the request but does not carry it out; the staff appears after
        // the model has been fetched again.
        Assert.Null(avatar.GetNormalEquipObject());
        Assert.Equal((false, run.Avatars.Transform), (avatar.Object.Active, avatar.Transform.Parent));
        Assert.Equal(avatar, run.Avatars.CreateAvatar("hero", true));

        Assert.Equal(avatar, run.Avatars.GetAvatar("hero", true));
        run.Run.Frames(2);
        Assert.Equal((true, null, true), (avatar.Object.Active, avatar.Transform.Parent, avatar.GetNormalEquipObject() != null));
        Assert.False(hidden.ActiveSelf);

        // A newer one of the same name stays registered when the old one goes.
        run.Avatars.DestroyAvatar("hero");
        // Made before another frame runs, so the old model is still being destroyed when its name
        // passes to this one.
        var second = run.Avatars.CreateAvatar("hero", true);
        run.Run.Frames(2);
        // The variable still holds a reference. The engine objects' own comparison reports a
        // destroyed object as null, which Assert.Null would not notice.
        Assert.True(avatar == null);
        Assert.Equal(second, run.Avatars.GetAvatar("hero", false));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_name_of_a_figure_is_free_again_when_its_loading_is_given_up(bool askerGoes)
    {
        using var run = new AvatarRun(Author.Template("P_Bird", o => o.With<QorAvatar>()));
        var parent = new SceneObject("Parent");
        var asker = new SceneObject("Asker").Add<QorRotateCube>();

        asker.StartRoutine(Ask());
        // One frame lets the request begin without finishing it, so that the name is taken when
        // the loading is given up.
        run.Run.Frames(1);
        if (askerGoes)
            Objects.Destroy(asker.Object);
        else
            run.Avatars.DestroyAvatar("bird");
        run.Run.Seconds(1);
        Assert.False(run.Avatars.CheckAvatar("bird"));

        // The manager runs the second attempt, because the asker is gone in one of the two cases.
        // Ask makes a new enumerator at each call, so it can be used twice.
        run.Avatars.StartRoutine(Ask());
        run.Run.Seconds(1);
        var bird = run.Avatars.GetAvatar("bird", false)!;
        Assert.Equal((false, Vector3.One, "bird"), (bird.Object.Active, bird.Transform.Position, bird.Name));

        IEnumerator Ask() => run.Avatars.CreateAssetBundleAvatar(parent, "bird", "P_Bird", Vector3.One, Quaternion.Identity, false);
    }

    [Fact]
    public void Units_and_the_princess_begin_as_presets()
    {
        using var rules = new RulesRun();
        // The flag decides whether a dress has room for goods: 980001 shows P_PA2010001 below, and
        // 980002 leaves that place blank.
        rules.Table("mst_expower_itemdatas", "id goods_flg", "980001 1", "980002 0");
        using var run = new AvatarRun(rules.Run);
        run.Patches.noNetworkError = true;
        run.Pack(QorAvatarManager.PresetPath, Preset("PresetPlayerEmpty"), Preset("PresetPlayerEmpty5"), Preset("PresetPrincessEmpty"));
        run.Avatars.SetPresets();
        run.Run.Until(() => run.Avatars.CheckPreset("PresetPrincessEmpty"));

        var hero = run.Avatars.CreatePlayerEmptyAvatar("player", 5, 1234, 3, true)!;
        var unit = (QorPlayerBattleController2)hero.GetBattleController()!;
        // Each preset has a child with the preset's own name, so the first child tells which one
        // was copied. Job 5 has its own; job 6 below falls back to PresetPlayerEmpty.
        Assert.Equal((5, 3, true, "PresetPlayerEmpty5"), (unit.charaJob, unit.skillLevel, hero.IsPlayer(), hero.Transform[0].Name));
        Assert.Equal(["P_10500000", "P_10510000", "P_001234", ""], Wanted(hero));
        Assert.Equal("PresetPlayerEmpty", run.Avatars.CreateNpcEmptyAvatar("npc", 6, 0, 1, false)!.Transform[0].Name);

        Assert.Equal(["P_20000000", "P_20010001", "P_PA2010001", ""], Wanted(run.Avatars.CreatePrincessEmptyAvatar("", 980001, 2010001, 0, true)!));
        // There is no room on this dress.
        Assert.Equal(["P_20000000", "P_20010002", "", ""], Wanted(run.Avatars.CreatePrincessEmptyAvatar("", 980002, 2010001, 0, true)!));
        // None of the three packed presets serves this kind, so the result is null and the error
        // names the model that was wanted.
        Assert.Null(run.Avatars.CreatePrincessCasinoAvatar("late", 980001, 0, 0, true));
        Assert.Contains(run.Run.Errors, error => error.EndsWith("->late", StringComparison.Ordinal));

        // None of it is packed, so there is nothing to wait for.
        static string[] Wanted(QorAvatar avatar) => [avatar.GetNowEquip()!.bodyAssetName, .. avatar.GetNowEquip()!.equipAssetNames!];
        static Template Preset(string name) => Author.Template(name, o =>
        {
            o.Child(name);
            var unit = o.With<QorPlayerBattleController2>();
            o.With<QorSkillManager2>(skills => skills.myBattleController = unit);
            o.With<QorAvatar>();
        });
    }

    /// <summary>
    /// A name is P_1, the job with at least two digits, a digit for the part (0 body, 1 clothes, 2
    /// clothes of an NPC) and four more digits. Job 5 gives P_1, 05, 0, 0000. The ending 0001
    /// appears just for the NPC of job 12 with weapon 77, the pair that the skill table lists.
    /// </summary>
    [Theory]
    [InlineData(5, false, 0, "P_10500000", "P_10510000")]
    [InlineData(5, true, 77, "P_10500000", "P_10520000")]
    [InlineData(12, true, 77, "P_11200001", "P_11220001")]    // a weapon of light
    [InlineData(12, false, 77, "P_11200000", "P_11210000")]
    [InlineData(99, false, 0, "P_19900000", "P_19910000")]
    [InlineData(123, false, 0, "P_112300000", "P_112310000")]
    [InlineData(605, false, 0, "P_160500000", "P_160510000")]
    [InlineData(907, true, 0, "P_190700000", "P_190720000")]
    public void Units_have_bodies_and_clothes_of_their_jobs(int job, bool isNpc, int weapon, string body, string clothes)
    {
        using var run = new RulesRun();
        run.Own(12, count: 12);
        run.Table("itemdatas", "item_id category", "12 0");
        run.Table("mst_special_skill_datas", "id job_id item_weapon_id plus_cap_min attribute", "1 12 77 11 101");
        var avatars = run.Run.Make<QorAvatarManager>();
        var isEvolved = run.Rules.IsEvolvedJob(job);

        // The two methods take the flags for NPC and evolved job in opposite order; both are bool,
        // so the compiler would not notice a swap.
        Assert.Equal(body, avatars.GetBodyAssetName(job, isEvolved, weapon, isNpc, false));
        Assert.Equal(clothes, avatars.GetSkinEquipAssetname(job, isNpc, isEvolved, weapon));
        // Weapon numbers are filled up to six digits, and a longer one is kept whole.
        Assert.Equal(("P_001234", "P_1000000"), (avatars.GetWeaponEquipAssetName(1234), avatars.GetWeaponEquipAssetName(1000000)));
    }
}
