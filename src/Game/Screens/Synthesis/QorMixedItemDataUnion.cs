/*
 * Reads one recipe from the recipe table and compares its price and ingredients with what the
 * player owns. updateSelectMixedRecipeItemData has to succeed first: it stores the results, odds,
 * coins and ingredients, and the checks below only evaluate these stored values. After gold or
 * stock has changed, it must be called again before isGouseiActive is asked.
 */
namespace Vantoria.Game.Screens.Synthesis;

/// <summary>A recipe with the player's stock: its result, its ingredients, and what is missing.</summary>
public class QorMixedItemDataUnion
{
    public const string mstItemUnionsName = "mst_item_unions";

    const string Dresses = "mst_princess_datas";

    static readonly NumberedColumns great = new("rid2_"), items = new("mid_"), counts = new("mnum_");

    public int union_id;

    /// <summary>The usual result.</summary>
    public int rid;

    public QorMixedDaiseikouDataList daiseikouDataList = new();
    public int need_coin;

    /// <summary>Number of missing coins.</summary>
    public long need_coin_player_num;

    public bool need_coin_active;

    public readonly QorMixedMaterial[] material = [.. Enumerable.Range(0, (int)MaterialInfo._MAX).Select(_ => new QorMixedMaterial())];

    public enum MaterialInfo
    {
        _00 = 0,
        _01 = 1,
        _02 = 2,
        _03 = 3,
        _04 = 4,
        _05 = 5,
        _06 = 6,
        _07 = 7,
        _08 = 8,
        _09 = 9,
        _10 = 10,
        _11 = 11,
        _MAX = 12,
    }

    public bool updateSelectMixedRecipeItemData(int recipe_item_id) => updateSelectMixedRecipeItemData(null, recipe_item_id);

    /// <summary>False, with everything left as it was, for a thing that is no recipe.</summary>
    /// <param name="scene">The kitchen in which it is cooked, and which may lend something; null elsewhere.</param>
    public bool updateSelectMixedRecipeItemData(QorMixedScene? scene, int recipe_item_id)
    {
        if (recipe_item_id <= 0 || Tables.GetTableData(mstItemUnionsName) is not { } recipes || !recipes.ContainsId(recipe_item_id))
            return false;
        (union_id, rid, need_coin) = (Value("union_id"), Value("rid"), Value("need_coin"));
        // A new list forgets the last choice and starts with odds of -1, which remain when the
        // table has no odds column and mean that there is no great success.
        daiseikouDataList = new() { daiseikou_text_id = Value("daiseikou_text_id") };
        if (recipes.ContainsKey("odds"))
            daiseikouDataList.odds = Value("odds");
        // The nine result columns are numbered from 1, three to an effect: effect 1 skips 3 and so
        // reads columns 4 to 6.
        for (var i = 0; i < daiseikouDataList.data.Length; i++)
            ReadEffect(daiseikouDataList.data[i], i * (int)QorMixedDaiseikouData.KoukaIndex._MAX);
        // Has to follow the reading of union_id, rid and need_coin, because setCoinActive relies
        // on isActive.
        setCoinActive(User.Gold + (scene.Alive()?.getTutorialsFlag() == true ? QorMixedScene.TutorialPlusCoinNum : 0));
        for (var i = 0; i < material.Length; i++)
        {
            var need = material[i];
            (need.mid, need.mnum) = (Value(items[i + 1]), Value(counts[i + 1]));
            // Without a scene playerHaveNum keeps its earlier value, as the material objects are
            // reused from recipe to recipe.
            if (scene != null)
                need.playerHaveNum = scene.getPlayerHaveMaterialNum(need.mid);
            need.itemNumSubActive = QorMixedScene.isMixedMinusItemNumCategoryItemTable(need.mid);
        }
        return true;

        int Value(string column) => recipes.GetIntFromId(recipe_item_id, column);

        void ReadEffect(QorMixedDaiseikouData effect, int before)
        {
            for (var i = 0; i < effect.rid2.Length; i++)
                effect.rid2[i] = Value(great[before + i + 1]);
            // The effect's line of text comes from its first item alone.
            var dress = effect.getFirstKoukaResultItem();
            effect.princessSubParamTextID = Tables.GetIntFromLabel(Dresses, dress, "sub_param_text");
        }
    }

    public bool isActive() => union_id >= 1 && rid >= 1 && need_coin > 0;

    public bool isAllActive() => isActive() && material[0].isActive();

    public bool isDaiseikouActive() => daiseikouDataList.isDaiseikouActive();

    public bool isDaiseikouAllActive() => daiseikouDataList.isDaiseikouDataAllActive();

    void setCoinActive(long player_have_coin)
    {
        // A price of 500 with 420 coins gives false and 80 missing coins. For an inactive recipe
        // the missing number is left unchanged.
        need_coin_active = isActive() && player_have_coin >= need_coin;
        if (isActive())
            need_coin_player_num = Math.Max(need_coin - player_have_coin, 0);
    }

    /// <summary>
    /// Unused slots pass. Where the last piece is kept, owning 2 of a needed 2 fails, since only 1
    /// is usable.
    /// </summary>
    public bool isAllMaterialHaveActive() => Array.TrueForAll(material, need => !need.isActive() || need.isHaveMaterial() && need.isHaveActive());

    /// <summary>True when the recipe can be cooked now.</summary>
    public bool isGouseiActive() => isAllActive() && need_coin_active && isAllMaterialHaveActive();
}
