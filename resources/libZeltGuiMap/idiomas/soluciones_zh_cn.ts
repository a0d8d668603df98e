<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>QObject</name>
    <message>
        <source>Imprimir a fichero</source>
        <translation>打印到文件</translation>
    </message>
    <message>
        <source>Ficheros de impresión (*.pdf *.ps)</source>
        <translation>打印文件 (*.pdf *.ps)</translation>
    </message>
</context>
<context>
    <name>VCCajaColoresTab</name>
    <message>
        <source>&amp;Eliminar Paleta</source>
        <translation>删除调色板(&amp;R)</translation>
    </message>
    <message>
        <source>Colores de la paleta</source>
        <translation>调色板颜色</translation>
    </message>
    <message>
        <source>&amp;Añadir Paleta</source>
        <translation>添加调色板(&amp;A)</translation>
    </message>
    <message>
        <source>Paleta:</source>
        <translation>调色板：</translation>
    </message>
    <message>
        <source>Paleta%1</source>
        <translation>调色板%1</translation>
    </message>
</context>
<context>
    <name>VCCajaDialog</name>
    <message>
        <source>Nuevo proyecto</source>
        <translation>新建项目</translation>
    </message>
    <message>
        <source>Propiedades del proyecto</source>
        <translation>项目属性</translation>
    </message>
    <message>
        <source>&amp;General</source>
        <translation>常规(&amp;G)</translation>
    </message>
    <message>
        <source>&amp;Herencia</source>
        <translation>继承(&amp;I)</translation>
    </message>
    <message>
        <source>&amp;Colores</source>
        <translation>颜色(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Fuentes</source>
        <translation>字体(&amp;F)</translation>
    </message>
    <message>
        <source>&amp;Idiomas</source>
        <translation>语言(&amp;L)</translation>
    </message>
    <message>
        <source>Co&amp;mentarios</source>
        <translation>注释(&amp;M)</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>en</source>
        <translation>位于</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
    <message>
        <source>Contraseña no confirmada</source>
        <translation>两次输入的密码不一致</translation>
    </message>
    <message>
        <source>El proyecto %1 ha de tener al menos un idioma.

Se le ha añadido el idioma del sistema.</source>
        <translation>项目 %1 至少需要一种语言。

已为其添加系统语言。</translation>
    </message>
</context>
<context>
    <name>VCCajaFontsTab</name>
    <message>
        <source>AaBbYyZz</source>
        <translation>AaBbYyZz</translation>
    </message>
    <message>
        <source>&amp;Eliminar Fuente</source>
        <translation>删除字体(&amp;R)</translation>
    </message>
    <message>
        <source>Clave</source>
        <translation>键</translation>
    </message>
    <message>
        <source>Fuente</source>
        <translation>字体</translation>
    </message>
    <message>
        <source>&amp;Añadir Fuente</source>
        <translation>添加字体(&amp;A)</translation>
    </message>
    <message>
        <source>Nueva</source>
        <translation>新建</translation>
    </message>
    <message>
        <source>La clave de la fuente está vacía</source>
        <translation>字体的键为空</translation>
    </message>
    <message>
        <source>Ya existe otra fuente con esa clave</source>
        <translation>已有其他字体使用该键</translation>
    </message>
</context>
<context>
    <name>VCCajaGeneralTab</name>
    <message>
        <source>Solución:</source>
        <translation>解决方案：</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>名称：</translation>
    </message>
    <message>
        <source>Versión:</source>
        <translation>版本：</translation>
    </message>
    <message>
        <source>Alias:</source>
        <translation>别名：</translation>
    </message>
    <message>
        <source>Id. del fichero:</source>
        <translation>文件标识：</translation>
    </message>
    <message>
        <source>Guardada:</source>
        <translation>保存时间：</translation>
    </message>
    <message>
        <source>Nº Historia:</source>
        <translation>历史编号：</translation>
    </message>
    <message>
        <source>Icono 32x32:</source>
        <translation>图标 32x32：</translation>
    </message>
    <message>
        <source>Icono 64x64:</source>
        <translation>图标 64x64：</translation>
    </message>
    <message>
        <source>Protección contra edición</source>
        <translation>编辑保护</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>密码</translation>
    </message>
    <message>
        <source>Repetir contraseña</source>
        <translation>重复密码</translation>
    </message>
</context>
<context>
    <name>VCCajaHerenciaTab</name>
    <message>
        <source>Dejar de heredar</source>
        <translation>取消继承</translation>
    </message>
    <message>
        <source>Heredar</source>
        <translation>继承</translation>
    </message>
    <message>
        <source>Proyectos heredados:</source>
        <translation>已继承的项目：</translation>
    </message>
    <message>
        <source>Proyectos heredables:</source>
        <translation>可继承的项目：</translation>
    </message>
</context>
<context>
    <name>VCCajaIdiomasTab</name>
    <message>
        <source>Idiomas seleccionados:</source>
        <translation>已选语言：</translation>
    </message>
    <message>
        <source>Idioma</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>País</source>
        <translation>国家/地区</translation>
    </message>
    <message>
        <source>&amp;Añadir</source>
        <translation>添加(&amp;A)</translation>
    </message>
    <message>
        <source>&amp;Eliminar</source>
        <translation>删除(&amp;R)</translation>
    </message>
    <message>
        <source>&amp;Subir</source>
        <translation>上移(&amp;U)</translation>
    </message>
    <message>
        <source>&amp;Bajar</source>
        <translation>下移(&amp;D)</translation>
    </message>
</context>
<context>
    <name>VCDirSitioModel</name>
    <message>
        <source>Proyecto</source>
        <translation>项目</translation>
    </message>
    <message>
        <source>Versión</source>
        <translation>版本</translation>
    </message>
    <message>
        <source>Fecha / Hora</source>
        <translation>日期 / 时间</translation>
    </message>
    <message>
        <source>Historia</source>
        <translation>历史</translation>
    </message>
</context>
<context>
    <name>VCDlgProyectoCarpetaPropiedades</name>
    <message>
        <source>Propiedades de carpeta</source>
        <translation>文件夹属性</translation>
    </message>
    <message>
        <source>&amp;Quitar color</source>
        <translation>清除颜色(&amp;C)</translation>
    </message>
    <message>
        <source>Nombre de la carpeta</source>
        <translation>文件夹名称</translation>
    </message>
    <message>
        <source>Selección de color del texto</source>
        <translation>文本颜色</translation>
    </message>
    <message>
        <source>Icono de la carpeta</source>
        <translation>文件夹图标</translation>
    </message>
</context>
<context>
    <name>VCDosDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Directorio</source>
        <translation>目录</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>大小</translation>
    </message>
    <message>
        <source>Fecha modificación</source>
        <translation>修改日期</translation>
    </message>
    <message>
        <source>%1 KB</source>
        <translation>%1 KB</translation>
    </message>
</context>
<context>
    <name>VCDosDirSelectDlg</name>
    <message>
        <source>Carpetas del servidor</source>
        <translation>服务器文件夹</translation>
    </message>
    <message>
        <source>Crear directorio</source>
        <translation>创建目录</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Nuevo directorio</source>
        <translation>新建目录</translation>
    </message>
    <message>
        <source>Escriba el nombre del directorio que desea crear en &apos;%1&apos;</source>
        <translation>请输入要在“%1”中创建的目录名称</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>新建文件夹</translation>
    </message>
</context>
<context>
    <name>VCEstibadorModel</name>
    <message>
        <source>Proyecto</source>
        <translation>项目</translation>
    </message>
    <message>
        <source>Versión</source>
        <translation>版本</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>解决方案</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>用户</translation>
    </message>
</context>
<context>
    <name>VCInspectorDibujosModel</name>
    <message>
        <source>Tamaño: %1x%2</source>
        <translation>大小：%1x%2</translation>
    </message>
    <message>
        <source>
Formato: %1</source>
        <translation>
格式：%1</translation>
    </message>
</context>
<context>
    <name>VCInspectorErroresModel</name>
    <message>
        <source>OK</source>
        <translation>正常</translation>
    </message>
    <message>
        <source>No se han encontrado errores</source>
        <translation>未发现错误</translation>
    </message>
    <message>
        <source>Refrescar para buscar errores</source>
        <translation>刷新以查找错误</translation>
    </message>
</context>
<context>
    <name>VCMapCajaHerenciaModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionCajasPage</name>
    <message>
        <source>Nombre del proyecto: %1</source>
        <translation>项目名称：%1</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionCajasSharedPage</name>
    <message>
        <source>Proyectos heredables de soluciones compartidas:</source>
        <translation>共享解决方案中可继承的项目：</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionFinPage</name>
    <message>
        <source>Pulse finalizar para crear la solución:</source>
        <translation>单击“完成”以创建解决方案：</translation>
    </message>
    <message>
        <source>Generada con la plantilla: </source>
        <translation>使用的模板：</translation>
    </message>
    <message>
        <source>Nombre del proyecto de aplicación:</source>
        <translation>应用项目名称：</translation>
    </message>
    <message>
        <source>Nombre del proyecto de datos:</source>
        <translation>数据项目名称：</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionIdiomasPage</name>
    <message>
        <source>Idiomas:</source>
        <translation>语言：</translation>
    </message>
    <message>
        <source>Selección de nuevo idioma:</source>
        <translation>要添加的语言：</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionInicioPage</name>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
    <message>
        <source>Compartido</source>
        <translation>共享</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>名称：</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>服务器：</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionPlantillasPage</name>
    <message>
        <source>Solución vacía</source>
        <translation>空解决方案</translation>
    </message>
    <message>
        <source>Un proyecto de datos</source>
        <translation>一个数据项目</translation>
    </message>
    <message>
        <source>Un proyecto de aplicación</source>
        <translation>一个应用项目</translation>
    </message>
    <message>
        <source>Un proyecto de datos y otro de aplicación</source>
        <translation>一个数据项目和一个应用项目</translation>
    </message>
    <message>
        <source>Plantillas:</source>
        <translation>模板：</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionWizard</name>
    <message>
        <source>Asistente de nueva solución</source>
        <translation>新建解决方案向导</translation>
    </message>
</context>
<context>
    <name>VCSolucionScene</name>
    <message>
        <source>Herencia cancelada</source>
        <translation>继承已取消</translation>
    </message>
    <message>
        <source>Ha de soltar sobre un proyecto</source>
        <translation>请拖放到某个项目上</translation>
    </message>
    <message>
        <source>El proyecto %1 ya hereda de %2</source>
        <translation>项目 %1 已继承自 %2</translation>
    </message>
    <message>
        <source>El proyecto %2 hereda de %1
No se aceptan redundancias cíclicas</source>
        <translation>项目 %2 继承自 %1
不允许循环继承</translation>
    </message>
    <message>
        <source>Los proyectos de datos no puede heredar de los de aplicación</source>
        <translation>数据项目不能继承应用项目</translation>
    </message>
</context>
<context>
    <name>VCSolucionView</name>
    <message>
        <source>Esquema de solucion</source>
        <translation>解决方案图</translation>
    </message>
    <message>
        <source>Soluciones compartidas</source>
        <translation>共享解决方案</translation>
    </message>
    <message>
        <source>Recalcular la escena</source>
        <translation>重新布局</translation>
    </message>
    <message>
        <source>Filtrar herencia redundante</source>
        <translation>隐藏冗余继承</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>打印到文件</translation>
    </message>
    <message>
        <source>Edición</source>
        <translation>编辑</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>查看</translation>
    </message>
    <message>
        <source>Crear herencia</source>
        <translation>创建继承</translation>
    </message>
    <message>
        <source>Modo: %1</source>
        <translation>模式：%1</translation>
    </message>
    <message>
        <source>%1%</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>缩放</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>全部</translation>
    </message>
    <message>
        <source>Datos</source>
        <translation>数据</translation>
    </message>
    <message>
        <source>Aplicación</source>
        <translation>应用</translation>
    </message>
    <message>
        <source>Ver proyectos</source>
        <translation>显示的项目</translation>
    </message>
    <message>
        <source>On/Off la solución %1</source>
        <translation>显示或隐藏解决方案 %1</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el esquema</source>
        <translation>无法打印关系图</translation>
    </message>
</context>
</TS>
