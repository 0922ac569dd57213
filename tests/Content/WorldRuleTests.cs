/*
 * Packs the sample tables into a temporary folder, lets the game's managers load them from there
 * in a headless run, and then puts questions to the game's rules. The order matters: the bundles
 * are written first, then the managers are made, and the rules are asked once the table manager
 * reports that loading is over. World rows and definitions say what to ask, while the answers come
 * from the loaded tables.
 */
using Vantoria.Content.Packing;
using Vantoria.Content.Rows;
using Vantoria.Content.World;
using Vantoria.Engine;
using Vantoria.Game.Core;
using Vantoria.Game.Data.BattleRecord;
using Vantoria.Game.Screens.Title;

namespace Vantoria.Content.Tests;

/// <summary>The shared rules on the sample world, as the game downloads it.</summary>
public sealed class WorldRuleTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so the folder lasts for one test and Dispose
    /// removes it with its content.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("rules").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_the_rules_look_up_is_there()
    {
        var world = WorldData.Load(ContentBuild.FindFolder());
        new Packer(folder, folder).Run([.. TableBundles.All(world.Tables)]);
        using var run = new HeadlessRun();
        // The folder becomes a file address, so the download path of the game runs without a
        // server.
        run.Make<QorPatchManager>(patches =>
            (patches.SaleUrl, patches.loadingResourcePatchList) = (new Uri(folder).AbsoluteUri + "/patch/", false));
        run.Make<QorCryptPlayerPrefs>();
        run.Make<QorOptionSettings>();
        run.Make<QorUserStatusManager>();
        run.Make<QorDynamicStatusManager>();
        var rules = run.Make<QorGenericFunction>();
        var tables = run.Make<QorDataTableManager>(t =>
        {
            t.IsAssetBundleLoading = true;
            t.textDataEntryArray = [.. TextBook.Ranges.Select(r => new TextDataEntry
            {
                textTableName = r.Table,
                andOverId = r.From,
                andUnderId = r.To,
            })];
        });
        // Loading takes several frames; the rules below would find tables missing if they were
        // asked earlier.
        run.Until(() => tables.FinAllLoad);

        rules.Categories.Read();

        Assert.All(world.Tables["itemdatas"].Rows, row => Assert.NotEqual("", rules.GetItemIDToCategoryText(row[0].Int, 1)));
        // Column 0 holds the job number, which is the key to its skill name, category text,
        // default weapon and attribute.
        Assert.All(world.Tables["mst_npc_equip_allow_item_categories"].Rows, row =>
        {
            var job = row[0].Int;
            Assert.NotEqual("", rules.GetSkillName(job, 0));
            Assert.NotEqual("", rules.GetJobCategoryText(job));
            Assert.True(tables.ContainsId("itemdatas", rules.GetNPCDefaultWeapon(job, 1)));
            Assert.NotEqual(0, rules.GetCharaAttributeID(job));
        });
        // Whoever wins a weapon can carry it some day.
        Assert.All(world.Tables["itemdatas"].Rows.Where(row => rules.WeaponCategoryCheck(row["category"].Int)),
            row => Assert.True(rules.CheckLevelLimit(row[0].Int, Growth.TopLevel)));
        // The label gives the id of a text, and the weapon's name is looked for in the text one
        // after it. The forms further down are compared with the text at the id itself.
        Assert.All(Units.All.Where(unit => unit is { IsGuest: true, OwnWeapon: not null, FormOf: null }), unit =>
            Assert.Contains(unit.OwnWeapon!.Value.Ja,
                // Below what its owner does without it.
                tables.GetText(tables.GetIntFromLabel("skill_text_updata_datas", unit.OwnWeaponId, "rss_text_id") + 1)));
        // With a weapon of light or darkness he has the skill of that form.
        Assert.All(ElementForm.All, form => Assert.Equal(form.Like.SkillNote.Ja,
            tables.GetText(tables.GetIntFromLabel("skill_text_updata_datas", form.Weapon.Id, "rss_text_id"))));
        // LoadScoreRatio must come before StageCharacterRatio is read. The table is indexed by
        // stage type and character type, and a ratio of 0 for any pair of stage and unit fails.
        var score = new UltimateInfo();
        score.LoadScoreRatio();
        Assert.All(Stages.All, stage => Assert.All(Units.All, unit => Assert.True(score.StageCharacterRatio![
            tables.GetIntFromLabel("stagedatas", stage.Id, "stage_type_id"), tables.GetIntFromLabel("character_ratio", unit.Job, "character_type")] > 0)));
        // A few kicks too many cost a part of the points.
        Assert.All(Stages.All, stage => Assert.True(score.zuboWaveMul * stage.Waves.Length > stage.Kicks + 1));
        // Stands last so that it also covers errors logged while the rules were answering.
        Assert.Empty(run.Errors);
    }
}
