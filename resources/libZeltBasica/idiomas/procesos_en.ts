<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Normal (en curso)</source>
        <translation>Normal (running)</translation>
    </message>
    <message>
        <source>Reiniciada (en curso)</source>
        <translation>Restarted (running)</translation>
    </message>
    <message>
        <source>Finalizada OK</source>
        <translation>Ended OK</translation>
    </message>
    <message>
        <source>Abortada</source>
        <translation>Aborted</translation>
    </message>
    <message>
        <source>Deshaciendo</source>
        <translation>Being undone</translation>
    </message>
</context>
<context>
    <name>VCProcesador</name>
    <message>
        <source>Debug Assert. No se cumple la condición: %1</source>
        <translation>Debug Assert. The condition does not hold: %1</translation>
    </message>
    <message>
        <source>El comando de instrucción no se ejecuta en este contexto: %1</source>
        <translation>The instruction does not run in this context: %1</translation>
    </message>
    <message>
        <source>El proceso %1 se llama a sí mismo sin fin</source>
        <translation>The process %1 calls itself without end</translation>
    </message>
    <message>
        <source>Introducir dato</source>
        <translation>Enter a value</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>The transaction %1 has been undone</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>Reason: %1</translation>
    </message>
    <message>
        <source>Seleccionar directorio</source>
        <translation>Select a folder</translation>
    </message>
    <message>
        <source>Seleccionar fichero</source>
        <translation>Select a file</translation>
    </message>
    <message>
        <source>Transacción deshecha</source>
        <translation>Transaction undone</translation>
    </message>
    <message>
        <source>fichas ocupadas por otra transacción</source>
        <translation>records held by another transaction</translation>
    </message>
    <message>
        <source>¿Reintentar?</source>
        <translation>Try again?</translation>
    </message>
    <message>
        <source>El manejador de base de datos &apos;%1&apos; no ha sido inicializado</source>
        <translation>The database handle &apos;%1&apos; has not been initialised</translation>
    </message>
    <message>
        <source>Conectado correctamente</source>
        <translation>Connected</translation>
    </message>
</context>
<context>
    <name>VCProcesadorLista</name>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Filtrando %1 %2...</source>
        <translation>Filtering %1 %2...</translation>
    </message>
    <message>
        <source>Ordenando %1 %2...</source>
        <translation>Sorting %1 %2...</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>Sum</translation>
    </message>
    <message>
        <source>Media</source>
        <translation>Average</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>Maximum</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>Minimum</translation>
    </message>
</context>
<context>
    <name>VCRegistro</name>
    <message>
        <source>Si</source>
        <translation>Yes</translation>
    </message>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
</context>
<context>
    <name>VCReglasRegistro</name>
    <message>
        <source>Código desbordado en tabla: %1</source>
        <translation>No codes are left in the table: %1</translation>
    </message>
    <message>
        <source>Código submaestro desbordado en tabla: %1</source>
        <translation>No submaster codes are left in the table: %1</translation>
    </message>
</context>
</TS>
