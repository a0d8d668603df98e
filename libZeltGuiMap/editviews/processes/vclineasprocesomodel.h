#pragma once
#include "editviews/base/vcmapobjetomodel.h"
#include <QRgb>

// The instructions of an object, nested as they are, for the editor and the debugger: the text of each line in column 0,
// its break point in another. Marks are asked of the instructions, which keep them. Nothing changes unless the box may.
class VCLineasProcesoModel : public VCMapObjetoModel
{
    Q_OBJECT
public:
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;
    void CargarNodo(VCTreeItem *pItem) const override;
    VCMapObjeto *GetInstruccion(QModelIndex const &index) const;     // null for any other index

    void ActivaInstruccion(QModelIndex const &index, bool bActivar); // with those nested in it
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
