#pragma once
#include "model/emitipomapobjeto.h"
#include "shell/windows/vcdialog.h"
#include <QVariant>

class QComboBox;
class QListWidget;
class QListWidgetItem;
class VCEnumList;

// Dialog to choose an entry of an enumerated list.
class VCDlgEnumSelect : public VCDialog
{
    Q_OBJECT
public:
    // eTipo other than Ninguno: the title is also shown in a banner.
    VCDlgEnumSelect(QWidget *pParent, QString const &szTitulo, QString const &szEtiqueta, EMITipoMapObjeto eTipo, bool bCombo);

    void SetEnumList(VCEnumList const &lista);
    QVariant GetSelectedEnum() const { return m_elegido; }   // null until accepted
    void accept() override;

public slots:
    void OnSeleccionEnum(QListWidgetItem *pItem);

private:
    void AddCabecera(QString const &szTitulo);

    QComboBox *m_pCombo = nullptr;                           // only one of these two exists
    QListWidget *m_pLista = nullptr;
    QVariant m_elegido;
};
