#pragma once
#include "script/admin/vsysinfo.h"
#include "shell/browsers/vlineeditbrowser.h"

class VCMapCaja;
class VCMapObjeto;

// Field for the path of a control. Its text is the path as stored.
class VCEditBrowserControles : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserControles(QWidget *pParent = nullptr);

    void SetID(QString const &szSenda) { setText(szSenda); }
    void onPressBrowser() override;

    VCMapObjeto const *m_pMapFormulario = nullptr;           // form or frame with the controls
    bool m_bSoloContenedores = false;
    bool m_bColumnasRejilla = false;                         // True: also offers the columns of grids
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

// Field for a file of a box or of the boxes that it inherits. Emits textEdited when the user has chosen another file.
class VCEditBrowserScriptFilePath : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserScriptFilePath(VCMapCaja const *pCaja, QWidget *pParent = nullptr);

    void SetPath(QString const &szPath);
    void onPressBrowser() override;

    VCMapCaja const *m_pCaja;
    QString m_szPath;                                        // path as stored; the text is a readable one
};
