// Shows what a legend has learned when its training is over.
public class TrainingFinalizeMenu : OverlayContentMenu
{
    public static void UpdateTrainingFinalizeQueue() { }
}
