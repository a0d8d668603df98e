#pragma once
#include "vlineeditbrowser.h"

// The path of a file, or of a folder, typed or chosen with the system's dialog.
class VFilePathEditBrowser : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VFilePathEditBrowser(QWidget *pParent = nullptr, bool bFocoEnBoton = false, bool bSoloCarpetas = false);

    void onPressBrowser() override;

public slots:
    bool isShowDirsOnly() { return m_bSoloCarpetas; }
    void setDialogCaption(QString szDialogCaption) { m_szTitulo = szDialogCaption; }
    void setDialogDir(QString szDialogDir) { m_szCarpeta = szDialogDir; }
    void setDialogFilter(QString szDialogFilter) { m_szFiltro = szDialogFilter; }
    void setDialogSelectedFilter(QString szDialogSelFilter) { m_szFiltroElegido = szDialogSelFilter; }

private:
    const bool m_bSoloCarpetas;
    QString m_szTitulo;
    QString m_szCarpeta;                      // where the dialog starts when the field is empty
    QString m_szFiltro;
    QString m_szFiltroElegido;
};
