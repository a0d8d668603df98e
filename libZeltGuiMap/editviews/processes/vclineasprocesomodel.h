#pragma once
#include "editviews/base/vcmapobjetomodel.h"
#include <QRgb>

// Tree of the instructions of an object, for the editor and the debugger. Column 0 contains the text of each
// line, another column its breakpoint. Breakpoints and deactivated lines are stored in the instructions, so
// they only change if the box may be changed.
class VCLineasProcesoModel : public VCMapObjetoModel
{
    Q_OBJECT
public:
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void CargarNodo(VCTreeItem *pItem) const override;
    VCMapObjeto *GetInstruccion(QModelIndex const &index) const;     // null for an invalid index

    void ActivaInstruccion(QModelIndex const &index, bool bActivar); // includes the lines nested in it
    void toggleBreakPoint(QModelIndex const &index);
    void removeAllBreakPoint() { removeAllBreakPointChilds(root); }
    bool hasBreakPoints() const;

    static QString GetTextoLinea(VCMapObjeto const *pInstr);
    static QIcon GetIconoLinea(VCMapObjeto const *pInstr);

    static constexpr QRgb ColorDesactivada = qRgb(0, 128, 0), ColorDebug = qRgb(240, 0, 0), ColorMargen = qRgb(240, 240, 240);

protected:
    VCLineasProcesoModel(int nColumnaPunto, QObject *pParent);

private:
    void removeAllBreakPointChilds(VCTreeItem const *pItem);
    void AvisaDeRama(VCTreeItem const *pItem);

    const int m_nColumnaPunto;
};
