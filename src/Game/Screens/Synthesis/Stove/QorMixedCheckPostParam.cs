namespace Vantoria.Game.Screens.Synthesis.Stove;

/// <summary>Parameters of the request for a synthesis.</summary>
/// <param name="gold">Coins as the kitchen has counted them.</param>
/// <param name="effect">Chosen effect of a great success: 1 to 3, or 0 without a choice.</param>
/// <param name="stone">-1 for none.</param>
internal sealed class QorMixedCheckPostParam(QorMixedItemDataUnion recipe, long gold, int effect, int stone)
{
    public void Post(NetWorkCallBack told)
    {
        QorMixedMaterial[] needs = [.. recipe.material.Where(need => need.isActive())];
        QorNetWorkAPI.Instance.GetMixedResultData(recipe.need_coin, gold - recipe.need_coin, string.Join(',', needs.Select(need => need.mid)),
            string.Join(',', needs.Select(need => need.mnum)), recipe.union_id, recipe.rid, effect, stone, told);
    }
}
