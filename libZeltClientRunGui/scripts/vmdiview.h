#pragma once
#include <QWidget>

class QMdiSubWindow;
class QScriptEngine;
class VCViewDezAzodaz;

// Gives scripts access to a view of the main window. Position, size and state are those of
// the sub-window, if the view is in one.
class VMdiView : public QObject
{
    Q_OBJECT
public:
    enum ViewType {
        TypeGeneric, TypeForm, TypeGrid, TypeSlot, TypeCasillero = TypeSlot, TypeTree, TypeMultiView, TypeMultiViewTree, TypeFormBlock,
        TypeReportPreview, TypeMultiPanel, TypeViewFlow, TypeListAlternator, TypeComboView, TypeListView, TypeQmlList, TypeAdvancedGrid,
        TypeQmlForm
    };
    Q_ENUM(ViewType)

    explicit VMdiView(VCViewDezAzodaz *pView);            // deleted with the view
    VCViewDezAzodaz *GetView() const { return m_pView; }

public slots:
    int type() const;
    QString title() const;
    void setTitle(QString const &szTitle);
    QString styleSheet() const { return Marco()->styleSheet(); }
    void setStyleSheet(QString const &szCssText) { Marco()->setStyleSheet(szCssText); }
    bool isVisible() const;
    bool isMaximized() const;
    bool isMinimized() const;
    void show() { Marco()->show(); }
    void hide() { Marco()->hide(); }
    void showMaximized();
    void showMinimized();
    void showNormal();
    int x() const { return Marco()->x(); }
    int y() const { return Marco()->y(); }
    int width() const { return Marco()->width(); }
    int height() const { return Marco()->height(); }
    void move(int x, int y);
    void resize(int nWidth, int nHeight);
    void setFocus();
    void close();
    void lower();
    void raise();
    void repaint() { Marco()->repaint(); }
    void update() { Marco()->update(); }
    QObject *root() const;                                // null for a view without data
    QObject *centralWidget() const;

private:
    QMdiSubWindow *GetFrame() const;                      // null if the view isn't in a sub-window
    QWidget *Marco() const;                               // the sub-window, or else the view

    VCViewDezAzodaz *m_pView;                             // parent of this object
};

void registerVMdiViewClass(QScriptEngine *pMotor);
