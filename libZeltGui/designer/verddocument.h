#pragma once
#include "report/items/veradizoitem.h"
#include <QScrollArea>
#include <functional>
#include <memory>

class QDialog;
class QActionGroup;
class QMdiSubWindow;
class QUndoStack;
class QVBoxLayout;
class VERadizoDataSource;
class VERadizoGraphItem;
class VERadizoSource;
class VERDDataSourceTree;
class VERDDef;
class VERDDesignSection;
class VERDMainWindow;
class VERDRuler;
class VERDSectionScene;

// An open report: its definition, its source (a file or database), its undo stack, and a band for each of its sections.
class VERDDocument : public QScrollArea
{
    Q_OBJECT
public:
    enum ZoomMode : int { ZoomIn, ZoomOut, ZoomOne, ZoomFull, ZoomFit };
    static constexpr char const *designerName = "VERadizo Designer";

    explicit VERDDocument(VERDMainWindow *mainWindow);
    ~VERDDocument() override;

    VERDMainWindow *mainWindow() const { return m_mainWindow; }
    VERadizoDef *reportDef() const;
    VERadizoSource *reportSource() const { return m_source.get(); }
    QUndoStack *undoStack() const { return m_undoStack; }
    void setSubWindow(QMdiSubWindow *window);
    QMdiSubWindow *subWindow() const { return m_subWindow; }

    // The file, the modified mark and the keywords: verddocument.cpp
public:
    void newFile(QString const &nameTemplate);          // "%1" is replaced with a running number
    bool load(QString const &fileName);                 // load() and save() show a message if they fail
    bool save();
    bool save(QString const &fileName);
    QString saveToString() const;
    bool maybeSave();                                   // false: don't close the report
    void updateReportSource(QString const &fileName);
    QString fileName() const;
    QString userFriendlyCurrentFile() const { return fileName(); }
    static QString strippedName(QString const &fullFileName);
    bool isUntitled() const { return m_untitled; }
    bool isChangedOnDisk() const;                       // true: changed by another program or designer
    bool isModified() const { return m_modified; }
    void initReportDef();
    void setDefaultFont(QFont const &font);

    void loadDataSourceColumnNames(QStringList &list, VERadizoDataSource *source) const;       // null: all data sources
    QStringList dataSourceColumnNames(QString const &dataSourceId) const;
    QStringList allKeywords(VERadizoItem::SourceType type) const;

    void setCurrentLanguage(QString const &code);
    QString currentLanguage() const;
    void updateLanguage();
    // Returns the group of the menu's entries, to be passed as `group` next time.
    QActionGroup *updateLanguageMenu(QMenu *menu, QActionGroup *group, QWidget *receiver) const;

    // Does nothing if the tree already shows this document, unless `force` is true. A
    // hidden tree is filled when it is shown.
    void updateDataSourceTree(VERDDataSourceTree *tree, bool dataSources, bool variables, bool parameters, bool force);

public slots:
    void setModified(bool modified);
    void setDocumentModified() { setModified(true); }

protected:
    void closeEvent(QCloseEvent *event) override;

private:
    void showError();
    void leaveDataSourceTree();
    QByteArray fileOnDisk() const;

    VERDMainWindow *m_mainWindow;
    QUndoStack *m_undoStack;
    VERDDef *m_def;
    std::unique_ptr<VERadizoSource> m_source;
    QMdiSubWindow *m_subWindow = nullptr;
    bool m_untitled = true;
    QByteArray m_fileAsWeKnowIt;                        // digest, see fileOnDisk()
    bool m_modified = false;

    // The bands: verddocument_sections.cpp
public:
    void updateSectionsByReportDef();                   // call this after adding or reordering sections
    int updateSection(VERadizoSection *section);        // returns the layout index; -1 for null
    void updateSection(VERDDesignSection *band);
    void addSection(VERadizoSection *section);
    // Removes a section's band and clears the undo stack. The destructor of the section calls this.
    void removeSection(VERadizoSection *section);
    void removeGroupSections(VERadizoSection *detail);
    void updateSectionsLayoutOrder(QList<int> &layoutIndexes);
    void updatePageSettings();
    void adjustContent();
    double purePageWidth() const;                       // mm
    QSizeF sectionSizeMM(VERadizoSection const *section) const;
    bool hasLabelSize(VERadizoSection const *section) const;           // true: the page settings determine its size
    void setSectionHeight(VERadizoSection *section, double mm);
    bool mayRemove(QList<VERadizoSection *> const &sections, QWidget *dialog) const;   // asks the user if the sections contain items

    QList<VERDDesignSection *> const &designSections() const { return m_bands; }   // in order of creation
    VERDDesignSection *designSection(VERadizoSection const *section) const;
    VERDDesignSection *designSectionByLayoutIndex(int layoutIndex) const;
    VERDDesignSection *currentDesignSection() const { return m_currentBand; }
    void setCurrentDesignSection(VERDDesignSection *band);
    VERDSectionScene *currentScene() const { return m_currentScene; }
    void setCurrentScene(VERDSectionScene *scene) { m_currentScene = scene; }
    VERadizoItem *firstSelectedItem() const { return m_firstSelectedItem; }        // alignment uses it as reference
    void initPropertyEditor();
    void updateManagers();                              // shows the selection in the toolbars and the geometry editor

    void zoom(ZoomMode mode);
    double zoomScale() const { return m_zoomScale; }
    void setToolMode();
    void updateGrid();

public slots:
    void slotSectionResized(QSize const &size);
    void slotSectionClickFocus();
    void slotSectionFirstItemSelected(VERadizoItem *item);
    void slotHorizontalScroll(int value);

protected:
    void resizeEvent(QResizeEvent *event) override;

private:
    void buildContent();
    void resizeRuler();
    void showInPropertyEditor(VERDDesignSection *band);
    void showSizeOf(VERDDesignSection *band);

    VERDRuler *m_ruler = nullptr;
    QVBoxLayout *m_layout = nullptr;
    QList<VERDDesignSection *> m_bands;
    VERDDesignSection *m_currentBand = nullptr;
    VERDSectionScene *m_currentScene = nullptr;
    VERadizoItem *m_firstSelectedItem = nullptr;
    double m_zoomScale = 1;

    // The selected items: verddocument_items.cpp
public:
    enum ItemOperation : int {
        BringToFront, MoveToBack, AlignLeft, AlignRight, AlignHCenter, AlignVCenter, AlignTop, AlignBottom, AlignSameWidth,
        AlignSameHeight
    };

    QList<VERadizoItem *> selectedItems() const;        // from all sections, each from bottom to top
    void forgetItem(VERadizoItem const *item);          // call this before the item leaves its scene
    void itemAlignmentOperation(ItemOperation operation);
    void bringToFront() { itemAlignmentOperation(BringToFront); }
    void moveToBack() { itemAlignmentOperation(MoveToBack); }
    void alignLeft() { itemAlignmentOperation(AlignLeft); }
    void alignRight() { itemAlignmentOperation(AlignRight); }
    void alignHCenter() { itemAlignmentOperation(AlignHCenter); }      // moves their centres to one horizontal line
    void alignVCenter() { itemAlignmentOperation(AlignVCenter); }
    void alignTop() { itemAlignmentOperation(AlignTop); }
    void alignBottom() { itemAlignmentOperation(AlignBottom); }
    void alignSameWidth() { itemAlignmentOperation(AlignSameWidth); }
    void alignSameHeight() { itemAlignmentOperation(AlignSameHeight); }
    void lock_unlock(bool lock);
    void keyboardAction(QKeyEvent *event);
    void actionManagerChanged(int property);

    void copy();                                        // copy() to setZoneValue(): only in the current section
    void cut();
    void paste();
    void setZoneValue(int zone);
    void editItems(QList<VERadizoItem *> const &items, std::function<void()> const &edit);      // makes all changes of `edit` one undo step

    // The dialog of a section: verddocument_sectiondialog.cpp
public:
    void sectionPropDialog(VERadizoSection *section);   // null: the current section

    // The dialogs of items: verddocument_itemdialogs.cpp
public:
    QDialog *createGraphItemDialog(VERadizoGraphItem *item);            // the caller owns it; an application may return null

public slots:
    bool itemEdit(VERadizoItem *item);                  // false: cancelled
    bool editNewItem(VERadizoItem *item);               // for a new item: has no undo step of its own

private:
    QDialog *createItemDialog(VERadizoItem *item);
    void storeFactoryValues(VERadizoItem *item, QDialog *dialog);
};
