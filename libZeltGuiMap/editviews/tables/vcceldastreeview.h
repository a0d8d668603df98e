#pragma once
#include "shell/itemviews/vctreeview.h"
#include <QPointer>

// The tree of a VCCeldasObjetoModel: the current cell shows its editor. Until the user does something in there, Delete and the
// keys of the clipboard mean the row.
class VCCeldasTreeView : public VCTreeView
{
    Q_OBJECT
public:
    explicit VCCeldasTreeView(QWidget *pParent = nullptr);

    void SetSoloLectura(bool bSoloLectura) { setEditTriggers(bSoloLectura ? NoEditTriggers : defaultEditTriggers); }
    void AjustaColumna(int nColumna, int nLetrasMinimas);        // to its contents, with room for an editor
    void EditaActual();
    static bool EsCeldaSinTocar(QWidget const *pFoco);

protected:
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;
    bool edit(QModelIndex const &index, EditTrigger trigger, QEvent *pEvento) override;
    void rowsInserted(QModelIndex const &padre, int nPrimera, int nUltima) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void mousePressEvent(QMouseEvent *pEvento) override;

private:
    bool m_bExtiende = false;
    QPointer<QWidget> m_pSinTocar;                       // what takes the keys in such an editor
};
