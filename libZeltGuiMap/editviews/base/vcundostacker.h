#pragma once
#include <QUndoStack>

// Pushes a command when the scope is left, by whatever way. Make the command before the change: it takes its image then.
struct VCUndoStacker
{
    VCUndoStacker(QUndoStack *pUndoStack, QUndoCommand *pUndoCommand) : m_pUndoStack(pUndoStack), m_pUndoCommand(pUndoCommand) {}
    ~VCUndoStacker() { m_pUndoStack->push(m_pUndoCommand); }
    Q_DISABLE_COPY(VCUndoStacker)

    QUndoStack *m_pUndoStack;
    QUndoCommand *m_pUndoCommand;
};
