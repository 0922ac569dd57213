namespace Vantoria.Game.Screens.Synthesis.Stove;

/// <summary>What the server is told about one synthesis.</summary>
/// <param name="gold">As the kitchen has counted it.</param>
/// <param name="effect">Of a great success: 1 to 3, or 0 where there is none to choose.</param>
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
