<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QFileSystemModel</name>
    <message>
        <source>%1 byte(s)</source>
        <translation>%1 字节</translation>
    </message>
</context>
<context>
    <name>VCInstalacionFinPage</name>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Completado el asistente de instalación de %1&lt;/h1&gt; 			  &lt;p style=&apos;margin:10px&apos;&gt;%1 ha sido instalado en su Korlan Haldur. &lt;br&gt;&lt;br&gt;				Presione finalizar para cerrar el asistente.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;%1 安装向导已完成&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;%1 已安装到您的 Korlan Haldur。&lt;br&gt;&lt;br&gt;单击“完成”关闭向导。&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionInicioPage</name>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Bienvenido al asistente de instalación de %1&lt;/h1&gt; 				&lt;p style=&apos;margin:10px&apos;&gt;Este asistente instalará %1 en su servidor Korlan Haldur.&lt;br&gt;&lt;br&gt; 				Presione siguiente para continuar.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;欢迎使用 %1 安装向导&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;本向导将在您的 Korlan Haldur 服务器上安装 %1。&lt;br&gt;&lt;br&gt;单击“下一步”继续。&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionInstanciasPage</name>
    <message>
        <source>Elegir lugar de instalación</source>
        <translation>选择安装位置</translation>
    </message>
    <message>
        <source>Elija el directorio para instalar %1</source>
        <translation>选择 %1 的安装目录</translation>
    </message>
    <message>
        <source>%1 no necesita ningún directorio de datos: ya se puede instalar.</source>
        <translation>%1 不需要数据目录：现在即可安装。</translation>
    </message>
    <message>
        <source>Seleccione el directorio de datos para %1.</source>
        <translation>请选择 %1 的数据目录。</translation>
    </message>
    <message>
        <source>&amp;Instalar</source>
        <translation>安装(&amp;I)</translation>
    </message>
</context>
<context>
    <name>VCInstalacionPermisosFinPage</name>
    <message>
        <source>Grupos de usuarios:</source>
        <translation>用户组：</translation>
    </message>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Completado el asistente de instalación de %1&lt;/h1&gt; 			  &lt;p style=&apos;margin:10px&apos;&gt;%1 ha sido instalado en su Korlan Haldur. &lt;br&gt;&lt;br&gt;			  Marque los grupos de usuarios a los que desea dar permiso para ejecutar la aplicacion.&lt;br&gt;&lt;br&gt;				Presione finalizar para cerrar el asistente.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;%1 安装向导已完成&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;%1 已安装到您的 Korlan Haldur。&lt;br&gt;&lt;br&gt;请勾选允许运行该应用的用户组。&lt;br&gt;&lt;br&gt;单击“完成”关闭向导。&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionRunPage</name>
    <message>
        <source>Instalando</source>
        <translation>正在安装</translation>
    </message>
    <message>
        <source>Por favor espere mientras %1 se instala</source>
        <translation>正在安装 %1，请稍候</translation>
    </message>
    <message>
        <source>La instalación no se ha completado</source>
        <translation>安装未完成</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
</context>
<context>
    <name>VCInstalacionWizard</name>
    <message>
        <source>Instalación de %1</source>
        <translation>安装 %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>第 %1 步</translation>
    </message>
</context>
<context>
    <name>VCMapBusquedaEditView</name>
    <message>
        <source>Búsquedas</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Nuevo componente de búsqueda</source>
        <translation>新建查找组件</translation>
    </message>
    <message>
        <source>Borrar componente de búsqueda</source>
        <translation>删除查找组件</translation>
    </message>
</context>
<context>
    <name>VCMapBusquedaModel</name>
    <message>
        <source>Indice</source>
        <translation>索引</translation>
    </message>
    <message>
        <source>Mezcla</source>
        <translation>组合方式</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>方式</translation>
    </message>
</context>
<context>
    <name>VCMultiFileDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Tamaño comprimido</source>
        <translation>压缩后大小</translation>
    </message>
    <message>
        <source>Tamaño real</source>
        <translation>实际大小</translation>
    </message>
    <message>
        <source>Modificado</source>
        <translation>修改时间</translation>
    </message>
</context>
</TS>
