<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCProcesador</name>
    <message>
        <source>Error en script: %1
%2</source>
        <translation>Error in script: %1
%2</translation>
    </message>
</context>
<context>
    <name>VCSqlDataBaseRun</name>
    <message>
        <source> [plugin no disponible]</source>
        <translation> [plugin not available]</translation>
    </message>
    <message>
        <source>El driver de base de datos especificado no está disponible</source>
        <translation>The given database driver is not available</translation>
    </message>
    <message>
        <source>Comando SQL vacío</source>
        <translation>Empty SQL command</translation>
    </message>
    <message>
        <source>No existe conexión activa a ninguna base de datos</source>
        <translation>There is no open connection to a database</translation>
    </message>
    <message>
        <source>No existe ninguna instrucción SQL en ejecución</source>
        <translation>No SQL statement is running</translation>
    </message>
    <message>
        <source>No es posible ir al primer registro de la lista si está activo el modo &apos;Solo avanzar&apos;</source>
        <translation>The first record of the list can&apos;t be reached in &apos;Forward only&apos; mode</translation>
    </message>
    <message>
        <source>ODBC (compatible Microsoft SQL Server)</source>
        <translation>ODBC (works with Microsoft SQL Server)</translation>
    </message>
    <message>
        <source>PostgreSQL (versión 7.3 y superiores)</source>
        <translation>PostgreSQL (version 7.3 and later)</translation>
    </message>
    <message>
        <source>SQLite versión 3</source>
        <translation>SQLite version 3</translation>
    </message>
</context>
<context>
    <name>VRegister</name>
    <message>
        <source>OK</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Error desconocido</source>
        <translation>Unknown error</translation>
    </message>
    <message>
        <source>Error: No hay transacción en curso</source>
        <translation>Error: There is no open transaction</translation>
    </message>
    <message>
        <source>Error alta</source>
        <translation>Error adding</translation>
    </message>
    <message>
        <source>Error baja</source>
        <translation>Error deleting</translation>
    </message>
    <message>
        <source>Error modificación</source>
        <translation>Error modifying</translation>
    </message>
    <message>
        <source>Error lectura</source>
        <translation>Error reading</translation>
    </message>
    <message>
        <source>Error lectura con bloqueo</source>
        <translation>Error reading with a lock</translation>
    </message>
    <message>
        <source>Error dirección de ficha nula</source>
        <translation>Error: no record position</translation>
    </message>
    <message>
        <source>Error index fuera de rango</source>
        <translation>Error: index out of range</translation>
    </message>
</context>
<context>
    <name>VCKorlanRootObjectForScript</name>
    <message>
        <source>No hay ficha seleccionada</source>
        <translation>No record is selected</translation>
    </message>
    <message>
        <source>No se ha podido leer la ficha seleccionada</source>
        <translation>The selected record could not be read</translation>
    </message>
    <message>
        <source>Proceso inexistente</source>
        <translation>No such process</translation>
    </message>
    <message>
        <source>No se ha establecido la tabla</source>
        <translation>No table has been set</translation>
    </message>
    <message>
        <source>La tabla origen del proceso no es la actual</source>
        <translation>The process&apos;s source table is not the current one</translation>
    </message>
    <message>
        <source>No se puede lanzar un proceso de lista desde una ficha</source>
        <translation>A process over a list can&apos;t be started from a record</translation>
    </message>
    <message>
        <source>%1.
Proceso %2 no ejecutado</source>
        <translation>%1.
Process %2 was not run</translation>
    </message>
</context>
</TS>
