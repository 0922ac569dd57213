namespace Vantoria.Game.Screens.StageSelect;

/// <summary>
/// Opens and closes the small pop-ups over the map, and continues the queue. Missing pop-ups are skipped.
/// </summary>
public partial class QorStageSelectPopUpController : Component
{
    /// <summary>Position in front of the map and its menu.</summary>
    static readonly Vector3 recipePlace = new(0, 0, -2000);

    public QorStageSelectManager sManager;

    QorStageSelectController Phases => sManager.sController;

    void Open<T>(T? popUp, Action<T> setUp) where T : Component
    {
        if (popUp == null)
        {
            Phases.NothingToShow();
            return;
        }
        Phases.LockMap();
        setUp(popUp);
    }

    void Close(PositionTween? slide, Action hide, Action? next = null) => sManager.Close(slide, hide, next);

    public void startRecipeList()
    {
        Destroy(sManager.RecipeList);
        sManager.RecipeList = Instantiate(sManager.RecipeListPrefab, sManager.CenterTrans.Alive()?.Transform);
        if (sManager.RecipeList == null)
        {
            Phases.ReturnToMap();
            return;
        }
        sManager.RecipeList.Transform.LocalPosition = recipePlace;
        sManager.RecipeList.Transform.LocalScale = Vector3.One;
        sManager.RecipeList.Get<QorRecipeList>()!.InitRecipeList(Object, nameof(CloseRecipeList));
    }

    public void CloseRecipeList()
    {
        Destroy(sManager.RecipeList);
        sManager.RecipeList = null;
        Phases.ChangeStagePhase(STAGE_PHASE.MENU_OPEN, STAGE_PHASE.MENU_OPEN);
        sManager.sMenuController.SetWaitTapBackKey();
    }

    /// <summary>
    /// Removes the present effect from the queue, for pop-ups that leave for another screen: the next effect comes after the return.
    /// </summary>
    public void RemoveNowEffect()
    {
        sManager.PopUpPhase = STAGE_PHASE.NONE;
        sManager.StagePhase = sManager.OldPhase = STAGE_PHASE.SELECT_STAGE;
        sManager.DropTopTask();
    }
}
