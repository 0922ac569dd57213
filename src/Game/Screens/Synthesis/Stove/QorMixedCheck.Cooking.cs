using System.Collections;

namespace Vantoria.Game.Screens.Synthesis.Stove;

// Cooks the recipe, shows the result, and then offers to repeat it or to wear the new item.
public partial class QorMixedCheck
{
    const int NoCoinsText = 2008513, NoMaterialText = 2008514, TitleText = 2008531, QuestionText = 2008520, GreatText = 2008523,
        EffectText = 2008524, YesText = 2008527,
        NoText = 2008528;

    /// <summary>Position in front of the room and all its parts.</summary>
    static readonly Vector3 showPlace = new(0, 0, -1900);

    public Template MixMoviePrefab, NewGetPrefab;

    QorMixedMovie? movie;
    QorNewItemGet? reveal;

    /// <summary>The last result; 0 before the recipe is cooked.</summary>
    int made;

    /// <summary>The same recipe is cooked repeatedly. Only special results get an animation then.</summary>
    internal bool StartContinuousCreation { get; private set; }

    /// <summary>The lid flies, or the thing is shown.</summary>
    internal bool DrawMixedEffect => movie.Alive() != null || reveal.Alive() != null;

    /// <summary>A thing was made, and the player has not been asked yet whether he wants to wear it.</summary>
    internal bool HasMade => made > 0;

    public void TapMixedItemButton()
    {
        if (qorMixedScene.IsBusy)
            return;
        if (!Recipe.isAllActive() || !Recipe.isAllMaterialHaveActive())
            Tell(NoMaterialText);
        else if (!Recipe.need_coin_active)
            Tell(NoCoinsText);
        else if (Recipe.isDaiseikouActive() && Recipe.isDaiseikouAllActive()
            && (SelectCompUpItemID == NoStone || QorMixedItemInfo.BonusOf(SelectCompUpItemID) > 0))
            DaiseikouWindow.Ask(Recipe, effect => Confirm(GreatText, EffectText, effect));
        else
            Confirm(TitleText, QuestionText, effect: 0);
    }

    /// <summary>A tap on the show, for the back key.</summary>
    internal void GoOn()
    {
        movie.Alive()?.inputTouchDownEvent(default);
        reveal.Alive()?.GoOn();
    }

    /// <summary>Offers to wear the new item if the player can, and returns to the recipes.</summary>
    internal void EndCooking()
    {
        var item = made;
        made = 0;
        if (EquipDialog.Offers(item))
            EquipDialog.Ask(item, qorMixedScene.LeaveStove);
        else
            qorMixedScene.LeaveStove();
    }

    void Confirm(int title, int question, int effect)
    {
        if (StartContinuousCreation)
            ContinuousCreateCheckDialog.Ask(Answer);
        else
            MixedDialog.Ask(title, question, YesText, NoText, Answer);

        void Answer(bool goesOn)
        {
            if (goesOn)
                StartRoutine(Cook(effect));
        }
    }

    IEnumerator Cook(int effect)
    {
        // Members that are missing in the next reply must not keep their old values.
        Run.mixedResultData = null;
        var isLesson = qorMixedScene.getTutorialsFlag();
        var post = new QorMixedCheckPostParam(Recipe, qorMixedScene.Gold, effect, SelectCompUpItemID);
        Unseen.Expect();
        var answer = qorMixedScene.Ask(post.Post);
        yield return answer;
        if (!answer.IsGranted || Run.mixedResultData is not { isValid: true, get_item: { } thing } result)
        {
            qorMixedScene.ShowAnew();
            yield break;
        }
        var isNew = User.GetItemInfo(thing.itemId) == null;
        result.TakeOver();
        // The next one is thrown in only when the player asks for it.
        (made, SelectCompUpItemID) = (thing.itemId, NoStone);
        var isGreat = result.mix_result == (int)QorMixedResultData.MixResultType.DAISEIKOU;
        if (StartContinuousCreation && !isGreat && !isNew)
            qorMixedScene.Rejoice();
        else
            yield return Celebrate(made, isGreat, isNew);
        Unseen.Forget();
        qorMixedScene.ShowAnew();
        // The map may have another lesson.
        Run.CheckTutorials |= isLesson;
        if (isLesson || !StartContinuousCreation && !Recipe.isGouseiActive())
        {
            EndCooking();
            yield break;
        }
        StartContinuousCreation = true;
        qorMixedScene.BackButton.SetTitleLabel(AgainText);
        Show();
    }

    /// <summary>The lid flies, and then the thing is shown with all that it can do.</summary>
    IEnumerator Celebrate(int item, bool isGreat, bool isNew)
    {
        if (Instantiate(MixMoviePrefab, qorMixedScene.WindowBase!.Transform)?.Get<QorMixedMovie>() is { } show)
        {
            (movie, show.Transform.LocalPosition, show.isBigSuccess) = (show, showPlace, isGreat);
            yield return show.StartRoutine(show.StartMixMove(Recipe.rid, Recipe.union_id, [.. needs.Select(need => need.mid)], item));
            Destroy(show.Object);
            movie = null;
        }
        if (Instantiate(NewGetPrefab, qorMixedScene.WindowBase!.Transform)?.Get<QorNewItemGet>() is not { } shown)
            yield break;
        (reveal, shown.Transform.LocalPosition, shown.IsDarkBefore) = (shown, showPlace, true);
        shown.Init([new(item, isNew) { inventoryFlag = true }], useSkillPreview: false, autoDelete: true, blackMask: true);
        while (reveal.Alive() != null)
            yield return null;
    }
}
