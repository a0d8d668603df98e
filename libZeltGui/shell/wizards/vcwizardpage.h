#pragma once
#include <QWidget>

// A page of a VCComplexWizard, which is its parent. It decides which page follows.
class VCWizardPage : public QWidget
{
    Q_OBJECT
public:
    explicit VCWizardPage(QWidget *pParent = nullptr) : QWidget(pParent) { hide(); }    // the wizard shows it in its turn

    virtual void resetPage() {}                          // called before the page is reached, and when the user goes back from it
    virtual VCWizardPage *nextPage() { return nullptr; }
    virtual bool isLastPage() { return false; }
    virtual bool isComplete() { return true; }
    virtual void onActivatedPage() {}                    // called before the page is shown
    virtual void onPostActivatedPage() {}                // called once the page has the focus

signals:
    void completeStateChanged();                         // isComplete() may return another value now
};
