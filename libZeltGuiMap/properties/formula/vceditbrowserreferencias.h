#pragma once
#include "script/admin/vsysinfo.h"
#include "shell/browsers/vlineeditbrowser.h"

class VCMapCaja;
class VCMapObjeto;

// A control path, which is the text itself.
class VCEditBrowserControles : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserControles(QWidget *pParent = nullptr);

    void SetID(QString const &szSenda) { setText(szSenda); }
    void onPressBrowser() override;

    VCMapObjeto const *m_pMapFormulario = nullptr;           // or a frame
    bool m_bSoloContenedores = false;
    bool m_bColumnasRejilla = false;                         // for the focus and for events
};

class VCEditBrowserPlataformasSos : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserPlataformasSos(QWidget *pParent = nullptr);

    void setEso(VSysInfo::ePlatformSO eSO);
    QString GetDescripcion() const { return VSysInfo::GetSOStringSelection(m_eSO); }
    void onPressBrowser() override;

    VSysInfo::ePlatformSO m_eSO = VSysInfo::OsUnknow;
};

// A file of the banks that a box sees. textEdited tells of a new choice.
class VCEditBrowserScriptFilePath : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserScriptFilePath(VCMapCaja const *pCaja, QWidget *pParent = nullptr);

    void SetPath(QString const &szPath);
    void onPressBrowser() override;

    VCMapCaja const *m_pCaja;
    QString m_szPath;                                        // as it is stored
};
