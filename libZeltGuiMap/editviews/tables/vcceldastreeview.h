#pragma once
#include "shell/itemviews/vctreeview.h"

// The tree of a VCCeldasObjetoModel: the current cell shows its editor.
class VCCeldasTreeView : public VCTreeView
{
    Q_OBJECT
public:
    explicit VCCeldasTreeView(QWidget *pParent = nullptr);

    void SetSoloLectura(bool bSoloLectura) { setEditTriggers(bSoloLectura ? NoEditTriggers : defaultEditTriggers); }
    void AjustaColumna(int nColumna, int nLetrasMinimas);        // to its contents, with room for an editor
    void EditaActual();

protected:
    bool edit(QModelIndex const &index, EditTrigger trigger, QEvent *pEvento) override;
    void rowsInserted(QModelIndex const &padre, int nPrimera, int nUltima) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void mousePressEvent(QMouseEvent *pEvento) override;

private:
    bool m_bExtiende = false;
};
