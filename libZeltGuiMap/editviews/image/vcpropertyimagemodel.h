/*
 * Lets a property sheet show the data of a picture and collect a new size and format for it. The
 * delegate passes input to the model's setData(), and the results are then in the model's public
 * members.
 */
#pragma once
#include "model/values/vcimagen.h"
#include "properties/sheet/vcpropertymodel.h"
#include "properties/sheet/vcpropertytreeview.h"

// Size, colours and format of a picture. Input is only stored in the model: the picture doesn't change.
class VCPropertyImageModel : public VCPropertyModel
{
    Q_OBJECT
public:
    // These are the row numbers. setData() relies on eAncho and eAlto being the first two, and
    // NumeroFilas must stay last to be the count.
    enum EFila { eAncho, eAlto, eColores, eFormato, eTamano, NumeroFilas };

    VCPropertyImageModel(VCImagen const *pImagen, QObject *pParent);

    static int GetNumeroColores(VCImagen const &imagen);
    QVariant data(QModelIndex const &index, int nRol) const override;
    bool setData(QModelIndex const &index, QVariant const &valor, int nRol) override;
    Qt::ItemFlags flags(QModelIndex const &index) const override;
    void CargarNodo(VCTreeItem *pItem) const override;

    int m_nAncho;
    int m_nAlto;
    VCImagen::EFormatoImagen m_eFormato;

public slots:
    void setImage(VCImagen const *pImagen);              // doesn't change the three members above

private:
    // Read again whenever data() is called, so the picture must exist as long as the model uses
    // it.
    VCImagen const *m_pImagen;
};

class VCPropertyImageDelegate : public VCPropertyDelegate
{
public:
    using VCPropertyDelegate::VCPropertyDelegate;

    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const override;
};
