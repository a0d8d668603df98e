#pragma once
#include "shell/itemviews/vcdragtableview.h"
#include <QElapsedTimer>
#include <QHeaderView>
#include <QPointer>

class VCMapObjeto;

// The header of a grid, with the height that the grid's object contains.
class VCMapRejillaHeader : public QHeaderView
{
    Q_OBJECT
public:
    explicit VCMapRejillaHeader(Qt::Orientation orientacion, QWidget *pParent = nullptr) : QHeaderView(orientacion, pParent) {}
    QSize sizeHint() const override;
    int CalculaAltoSegunFonts() const;                   // height of the highest title

    VCMapObjeto const *m_pMapRejilla = nullptr;          // not owned
};

// A table with the appearance that a grid's object describes, for its edit view and for the client.
class VCMapRejillaTableView : public VCDragTableView
{
    Q_OBJECT
public:
    explicit VCMapRejillaTableView(QWidget *pParent = nullptr);

    void Init(VCMapObjeto const *pRejilla);              // call again after changes; doesn't set column widths
    void RedimensionaColumnas(bool bModos);              // bModos: also sets their resize modes
    int CalculaAnchoOriginalMap() const;                 // sum of the widths of all columns
    int CalculaAltoHeaderSegunFonts() const;
    void SetSiempreColoresActivos();                     // the selection keeps its colours without the focus
    QWidget *GetFoco() const;                            // null if the focus isn't in this window or panel
    using VCDragTableView::edit;
    void keyboardSearch(QString const &szTecleado) override;

    bool m_bIgnorarCloseEditor = false;                  // true: keep the editor open once, as leaving it was refused
    bool m_bEnSitio = false;                             // true: Return opens an editor, where the next letter replaces the value

signals:
    void signalDoubleClickNoIndex();
    void signalSimpleClickNoIndex();
    void signalCloseEditor(QWidget *pEditor, QAbstractItemDelegate::EndEditHint hint);

protected:
    bool event(QEvent *pEvento) override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;            // for an editor that a click has opened
    void mousePressEvent(QMouseEvent *pEvent) override;
    void mouseReleaseEvent(QMouseEvent *pEvent) override;
    void mouseDoubleClickEvent(QMouseEvent *pEvent) override;
    void resizeEvent(QResizeEvent *pEvent) override;
    void keyPressEvent(QKeyEvent *pEvent) override;
    void inputMethodEvent(QInputMethodEvent *pEvent) override;
    bool edit(QModelIndex const &index, EditTrigger eCausa, QEvent *pEvent) override;
    void closeEditor(QWidget *pEditor, QAbstractItemDelegate::EndEditHint hint) override;
    void currentChanged(QModelIndex const &actual, QModelIndex const &anterior) override;
    QItemSelectionModel::SelectionFlags selectionCommand(QModelIndex const &index, QEvent const *pEvent) const override;

private:
    void PonColores(QPalette const &resto);
    void AjustaColumnasElasticas();
    bool AbreYTeclea(QEvent *pTexto);
    bool NoSeHallo(QKeyEvent const *pTecla) const;       // true: the letters typed last found no row to open

    VCMapObjeto const *m_pMapRejilla = nullptr;          // not owned
    VCMapRejillaHeader *m_pCabecera;
    bool m_bModos = false;                               // true: columns have the resize modes of their objects
    bool m_bDobleClick = false;                          // a double click, until the mouse is released
    bool m_bBuscando = false;
    mutable bool m_bSinHallar = false;                   // true: the last search found no row that Return opens
    bool m_bOtroAbre = false;                            // Return was refused after that search; the next Return opens the row
    QElapsedTimer m_trasBuscar;
    QPointer<QWidget> m_pRecienAbierto;                  // the editor that the last click has opened
    QPersistentModelIndex m_porAbrir;                    // clicked cell: its editor opens soon, unless clicked again
};
