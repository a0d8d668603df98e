#pragma once
#include "editviews/base/objetovivo.h"
#include "shell/itemviews/vctreeview.h"

class VCOrdenFisicoModel;

// The list of a VCOrdenFisicoModel. The same objects stay selected when the model is reset.
class VCOrdenFisicoView : public VCTreeView
{
    Q_OBJECT
public:
    enum EDireccionDesplazamiento { eArriba, eAbajo };

    explicit VCOrdenFisicoView(QWidget *pParent = nullptr);

    void setModel(QAbstractItemModel *pModel) override;
    VCOrdenFisicoModel *GetModel() const;
    QList<VCMapObjeto *> GetSubobjetosSelect() const;
    void Elige(VCMapObjeto const *pSubobjeto);               // selects only this object; nothing if it has no row

    bool PermiteDesplazar(EDireccionDesplazamiento eDireccion) const;
    void DesplazaSubobjetosSelect(int nDesplazamiento);
    bool BorraSubobjetosSelect();                            // doesn't ask the user; selects the next row

protected:
    void selectionChanged(QItemSelection const &elegidas, QItemSelection const &dejadas) override;

private:
    void ReponeSeleccion();

    QList<VCObjetoVivo> m_aElegidos;
};
