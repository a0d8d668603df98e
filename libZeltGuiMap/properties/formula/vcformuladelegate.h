#pragma once
#include <QItemDelegate>

class VCFormula;
class VCMapObjeto;

// Edits cells that contain a formula: the stored text in Qt::UserRole, the text for users in Qt::DisplayRole.
class VCFormulaDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    VCFormulaDelegate(VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla, QObject *pParent = nullptr);

    static QString GetTextoCelda(VCFormula const &formula);

    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const override;
    void updateEditorGeometry(QWidget *pEditor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;

    VCMapObjeto const *m_pMapObjeto;
    VCMapObjeto const *m_pMapTabla;

public slots:
    void commitDataEditor();
};

// Also edits identifiers, in column 0. Each identifier can be chosen in one row only. Return commits and leaves the
// editor open. Up and Down are left to the view.
class VCFormulaIdentificadorListDelegate : public VCFormulaDelegate
{
    Q_OBJECT
public:
    explicit VCFormulaIdentificadorListDelegate(QObject *pParent = nullptr) : VCFormulaDelegate(nullptr, nullptr, pParent) {}
    VCFormulaIdentificadorListDelegate(VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla, QList<QVariant> const &candidatos,
                                       QObject *pParent = nullptr);

    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;
    void setEditorData(QWidget *pEditor, QModelIndex const &index) const override;
    void setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvent) override;

    QList<QVariant> m_aCandidatos;                           // each is a VCIdentificadorPrimario
    bool m_bConVacio = true;                                 // True: the first choice is empty
};
