#pragma once
#include <QObject>
#include <QPen>
#include <QPointer>

class QMenu;
class QToolBar;
class VERadizoItem;
class VERDDocument;
class VERDMainWindow;
class VERDSectionScene;

// A toolbar that shows the properties of the selected item. A change applies to all selected items.
class VERDPropertyManager : public QObject
{
    Q_OBJECT
public:
    enum Property : int {
        All, FontFamily, FontSize, Bold, Italic, Underline, Alignment, TextColor, LineWidth, LineColor, FillColor, FillPattern, LineStyle
    };

    explicit VERDPropertyManager(VERDMainWindow *mainWindow);

    void setScene(VERDSectionScene *scene);
    void setDocument(VERDDocument *document);

    virtual void setEnabled(bool enabled);
    virtual void buildMenu(QMenu *) { }
    virtual void buildToolBar(QToolBar *) { }
    virtual void applyChangesToItem(VERadizoItem *item, int property) = 0;         // property All: for a new item
    virtual void applyChangesToManager(VERadizoItem *item) = 0;
    virtual void reset() { }
    virtual void applyChanges(int property);            // changes the selected items of the document
    virtual QPen pen() const { return {}; }             // for a line that is being drawn

protected:
    QToolBar *m_toolBar = nullptr;
    QMenu *m_menu = nullptr;
    VERDMainWindow *m_mainWindow;
    QPointer<VERDSectionScene> m_scene;
    QPointer<VERDDocument> m_document;
};
