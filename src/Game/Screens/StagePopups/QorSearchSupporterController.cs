/*
 * Moves the searching pet's model around its search point. SetSearchSupporterData has to run
 * first, since it stores the point, the radius, the pose at rest and the pet that the actions use.
 * Wander then plays random actions, and after each one the model is put back to NowPosition and
 * OriginAngle. A tap stops Wander and runs Cheer, which starts Wander again at its end.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>The companion that searches is seen where it does: it strolls, jumps and looks around, and it is glad when tapped.</summary>
public class QorSearchSupporterController : Component
{
    /// <summary>Seconds.</summary>
    const float ThinkTime = 1, RestTime = 3, WalkTime = 2, SpinTime = 2, TurnTime = 1, JumpTime = 19 / 60f;

    const float JumpHeight = 44, FullTurn = 360;

    public QorStageSelectManager sManager;

    Vector3 OriginPosition, OriginAngle;
    int Radius;

    /// <summary>Position between two actions.</summary>
    Vector3 NowPosition;

    /// <summary>
    /// True during a jump or a cheer, when taps are ignored.
    /// </summary>
    bool isBusy;

    QorPetBattleController? pet;

    Transform? Model => sManager.SearchPet.Alive()?.Transform;

    /// <param name="pbc">Of its model, which stands at the point and looks as it does at rest.</param>
    public void SetSearchSupporterData(QorSearchPoint origin, QorPetBattleController? pbc)
    {
        OriginPosition = NowPosition = origin.Transform.LocalPosition;
        OriginAngle = Model?.LocalEuler ?? default;
        (Radius, pet) = (origin.Radius, pbc);
    }

    /// <summary>It walks only while the map of the isles is there.</summary>
    public void TrySearchSupporterController()
    {
        // Stopping first lets a repeated call restart the stroll instead of adding a second one.
        StopSearchSupporterController();
        if (sManager.DrawMapType == DRAW_MAP_TYPE.WORLD_MAP && Model != null)
            StartRoutine(nameof(Wander), Wander());
    }

    public void StopSearchSupporterController()
    {
        StopSearchSupproterAction();
        StopMotion();
    }

    /// <summary>Used when the model has already been destroyed.</summary>
    public void StopSearchSupproterAction()
    {
        StopRoutine(nameof(Wander));
        StopRoutine(nameof(Cheer));
        // A jump or cheer that is cut off doesn't reach its own reset, and taps would stay
        // blocked.
        isBusy = false;
    }

    public void TapSearchSupporter()
    {
        if (isBusy || Model is not { } model)
            return;
        StopSearchSupporterController();
        // A walk stores its target only at its end, so a tap midway has to take the model's actual
        // place, or it would spring back to the start of the walk.
        NowPosition = model.LocalPosition;
        StartRoutine(nameof(Cheer), Cheer(model));
    }

    IEnumerator Wander()
    {
        while (Model is { } model)
        {
            yield return Wait.Seconds(ThinkTime);
            yield return Rand.Aside.Range(0, 7) switch
            {
                0 => Rest(),
                1 => Walk(model),
                2 => Jump(model),
                3 => Spin(model, -1),
                4 => Spin(model, 1),
                5 => LookBack(model, -1),
                _ => LookBack(model, 1),
            };
            // The last frame of an action falls short of its end, so this lands the jump,
            // completes the walk and undoes the turn.
            StandStill(model);
        }
    }

    static IEnumerator Rest()
    {
        yield return Wait.Seconds(RestTime);
    }

    IEnumerator Walk(Transform model)
    {
        var way = Rand.Aside.Range(0, (int)FullTurn) * MathF.PI / 180;
        // The target is measured from the search point, not from where the pet stands, so repeated
        // walks don't drift out of the radius.
        var (from, to) = (NowPosition, OriginPosition + new Vector3(MathF.Cos(way), MathF.Sin(way), 0) * Rand.Aside.Range(1, Radius + 1));
        // A way of (30, -40) turns it by -45 degrees, one of (-30, 40) by 135.
        model.LocalEuler = OriginAngle + new Vector3(0, Facing(to - from), 0) + (pet.Alive()?.MoveAdjustAngle ?? default);
        for (float passed = 0; passed < WalkTime; passed += Time.Frame)
        {
            pet.Alive()?.GoMoveSkillForSearch();
            model.LocalPosition = Maths.Lerp(from, to, passed / WalkTime);
            yield return null;
        }
        pet.Alive()?.StopMoveSkillForSearch();
        NowPosition = to;
    }

    /// <summary>Degrees from its pose at rest. Straight to the side, up or down it walks as it stands.</summary>
    static float Facing(Vector3 way) => way.X == 0 || way.Y == 0 ? 0 : -MathF.Sign(way.X) * (way.Y > 0 ? 135 : 45);

    IEnumerator Jump(Transform model)
    {
        isBusy = true;
        for (float passed = 0; passed < JumpTime; passed += Time.Frame)
        {
            // A parabola: 0 at the start, 1 halfway and 0 at the end. After a quarter of the time
            // it is 0.75, which lifts the model by 33.
            var height = 1 - MathF.Pow(2 * passed / JumpTime - 1, 2);
            model.LocalPosition = NowPosition + new Vector3(0, height * JumpHeight, 0);
            yield return null;
        }
        isBusy = false;
    }

    IEnumerator Spin(Transform model, int side)
    {
        for (float passed = 0; passed < SpinTime; passed += Time.Frame)
        {
            Turn(model, side * FullTurn * passed / SpinTime);
            yield return null;
        }
    }

    /// <summary>Half around with a swing, and steadily back.</summary>
    IEnumerator LookBack(Transform model, int side)
    {
        for (float passed = 0; passed < 2 * TurnTime; passed += Time.Frame)
        {
            // Eases up to 1 in the first second, then falls evenly to 0 in the next: at 1.5
            // seconds it is 0.5, a turn of 90 degrees.
            var part = passed < TurnTime ? Tween.Ease(EaseType.easeOutQuart, passed / TurnTime) : 2 - passed / TurnTime;
            Turn(model, side * FullTurn / 2 * part);
            yield return null;
        }
    }

    /// <summary>Then it wanders on from where it was tapped.</summary>
    IEnumerator Cheer(Transform model)
    {
        isBusy = true;
        if (pet != null)
        {
            model.LocalEuler = pet.WinAdjustAngle;
            if (pet.eventSkillNames.Count > 0)
                pet.GoEventSkill(0, false);
            else
                pet.GoWinSkill();
            // The cheer lasts as long as the skill; without a pet it is skipped and the stroll
            // resumes at once.
            while (pet.IsSkillInterval())
                yield return null;
        }
        isBusy = false;
        StopMotion();
        StandStill(model);
        StartRoutine(nameof(Wander), Wander());
    }

    void Turn(Transform model, float degrees) => model.LocalEuler = OriginAngle with { Y = OriginAngle.Y + degrees };

    void StandStill(Transform model) => (model.LocalEuler, model.LocalPosition) = (OriginAngle, NowPosition);

    void StopMotion()
    {
        if (pet == null)
            return;
        pet.StopMoveSkillForSearch();
        pet.StopSkillAnimation(true);
        pet.StopSkill();
    }
}
