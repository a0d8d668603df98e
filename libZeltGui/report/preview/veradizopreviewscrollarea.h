#pragma once
#include <QScrollArea>

class VERadizoPreviewWindow;

// Page Down at the foot of a page, and Page Up at its head, read on in the neighbouring one.
class VERadizoPreviewScrollArea : public QScrollArea
{
    Q_OBJECT
public:
    explicit VERadizoPreviewScrollArea(VERadizoPreviewWindow *window);

    void scrollToTopLeft() { ensureVisible(0, 0, 0, 0); }
    void scrollToBottom();

protected:
    void keyPressEvent(QKeyEvent *event) override;

private:
    VERadizoPreviewWindow *m_window;
};
