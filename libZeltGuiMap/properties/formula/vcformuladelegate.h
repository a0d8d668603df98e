#pragma once
#include <QItemDelegate>

class VCFormula;
class VCMapObjeto;

// Edits cells that show a formula as people read it and hold its stored text in Qt::UserRole.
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

// The same with identifiers in column 0, each of which one row at most may take. Return commits and goes on editing;
// Up and Down are the view's.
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

    QList<QVariant> m_aCandidatos;                           // VCIdentificadorPrimario
    bool m_bConVacio = true;                                 // the first choice is no identifier
};
