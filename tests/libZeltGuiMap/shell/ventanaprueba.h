/*
 * Gives the window tests a concrete view and a concrete main window. The window records changes of
 * view and can refuse to close one chosen by its title; the other hooks of the base class do
 * nothing or return empty values.
 */
#pragma once
#include "shell/vcmainwindowdezazodaz.h"
#include "shell/vcviewdezazodaz.h"
#include <QLineEdit>

struct ViewPrueba : VCViewDezAzodaz
{
    explicit ViewPrueba(QString const &szNombre = QString())
    {
        m_szTitulo = szNombre;
        /* The title doubles as the field's text, so the focus reveals the view. */
        setCentralWidget(new QLineEdit(szNombre));
    }
    VCProcesador *GetProcesadorActivo() override { return nullptr; }
    VCProcesador *GetProcesadorInterno() override { return nullptr; }
    void Create_JS_VMdiView() override { m_pVMdiView = new QObject(this); }
};

struct VentanaPrueba : VCMainWindowDezAzodaz
{
    /* Init runs in this body, when the base is complete, so its virtual calls reach the overrides
       below but not those of a class derived from this one. */
    explicit VentanaPrueba(EMIModoArranqueMarco eModo) : VCMainWindowDezAzodaz("Pellow") { Init(eModo); }
    QString GetUrlServidorKurio() override { return QString(); }
    QString GetUsuarioKurio() override { return QString(); }
    QString GetClaveConexionKurio() override { return QString(); }
    void onChangedView(VCViewDezAzodaz *pView) override { m_aszCambios.append(pView->m_szTitulo); }
    void onAddedView(VCViewDezAzodaz *) override {}
    bool onPreCloseView(VCViewDezAzodaz *pView) override { return pView->m_szTitulo != m_szSinCerrar; }
    void onPostCloseView() override {}
    void addNewViewFormularioAlta(VCProcesador *, VCPVControl *) override {}
    void addNewViewFormularioBaja(VCProcesador *, VCPVControl *) override {}
    void addNewViewFormularioModificacion(VCProcesador *, VCPVControl *) override {}

    ViewPrueba *Nueva(QString const &szNombre)
    {
        auto *pView = new ViewPrueba(szNombre);
        AddView(pView);
        return pView;
    }
    /* Joins the titles in the order of GetAllViews; with one-letter titles "ABC" shows both
       content and order. */
    QString Titulos() const
    {
        QList<VCViewDezAzodaz *> aViews;
        GetAllViews(aViews);
        QString szTitulos;
        for (VCViewDezAzodaz const *pView : qAsConst(aViews))
            szTitulos += pView->m_szTitulo;
        return szTitulos;
    }
    QString Actual() const { return GetCurrentView() ? GetCurrentView()->m_szTitulo : QString(); }

    QStringList m_aszCambios;
    /* Title of the view that onPreCloseView refuses to close. */
    QString m_szSinCerrar;
};
